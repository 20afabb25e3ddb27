/// <summary>A step of the season's track. The second prize is for those who hold the season pass.</summary>
public sealed class ParagonTimelinePrize : TimelinePrize
{
    public Prize TicketPrize = new();
}

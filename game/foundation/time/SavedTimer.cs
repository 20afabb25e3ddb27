/// <summary>What there is to know of a countdown: when it ends by the server's clock, and what happens then.</summary>
public sealed class SavedTimer
{
    public DateTime finishTime;
    public Action? completeAction;
}

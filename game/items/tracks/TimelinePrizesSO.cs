/// <summary>The steps of both reward tracks, in the order in which they are reached.</summary>
public sealed partial class TimelinePrizesSO : SingletonScriptableObject<TimelinePrizesSO>
{
    public List<TimelinePrize> ClassTimelinePrizes = [];
    public List<ParagonTimelinePrize> SeasonTimelinePrizes = [];
}

/*
 * Holds a bar for the class level and one for the season level, and passes resets, previews and
 * punches on to them. The events of HeroManager and ParagonXPLevel only change whose progress the
 * bars read. Nothing is redrawn by that, so a reset or preview has to follow before the new levels
 * show.
 */
using Corvane.UI;

/// <summary>The levels of the hero's class and of the season, and what fusing an item would do to them.</summary>
public sealed class PlayerLevelView : Component
{
    public enum XPBarType { classXp, seasonXp }

    public readonly LevelBar classBar = new("Class", Style.Accent), seasonBar = new("Season", Style.Legendary);

    public SceneObject Build() =>
        new SceneObject("levels",
            new Element { IsFree = true, Spot = Spot.TopRight, Position = new(-64, 50), Size = new(860, 64), Flow = new Row { Gap = 36 } }, this)
            .With(classBar.Build(), seasonBar.Build());

    /// <summary>Follows the class that the hero plays.</summary>
    public void ChangeTarget(ClassInfo classInfo) =>
        (classBar.progress, seasonBar.progress) = (classInfo.PlayerXpData, PlayerManager.Instance.OrNone()?.LocalPlayer.LevelData);

    public void ResetFuseXPPreviewBar()
    {
        classBar.ResetPreview();
        seasonBar.ResetPreview();
    }

    /// <summary>
    /// Empties both bars at once, where ResetFuseXPPreviewBar lets them move to the present
    /// progress.
    /// </summary>
    public void ResetXPBars()
    {
        classBar.Clear();
        seasonBar.Clear();
    }

    /// <summary>
    /// The gains are given without the fusing factor, since LevelBar.SetPreview applies it to each.
    /// </summary>
    public void SetFusePreviews(int classLevelXpGain, int seasonLevelXpGain)
    {
        classBar.SetPreview(classLevelXpGain);
        seasonBar.SetPreview(seasonLevelXpGain);
    }

    public void PunchLevel(int punchToLevel, XPBarType type) => (type == XPBarType.classXp ? classBar : seasonBar).Punch(punchToLevel);

    protected override void OnCreated()
    {
        HeroManager.SE_ClassInfoInitialised += ChangeTarget;
        ParagonXPLevel.SE_PlayerParagonLevelReset += FollowSeason;
    }

    protected override void OnDestroyed()
    {
        HeroManager.SE_ClassInfoInitialised -= ChangeTarget;
        ParagonXPLevel.SE_PlayerParagonLevelReset -= FollowSeason;
    }

    /// <summary>
    /// Reads LevelData again after a season reset, so the bar follows what the player holds from
    /// then on.
    /// </summary>
    void FollowSeason() => seasonBar.progress = PlayerManager.Instance.LocalPlayer.LevelData;
}

/*
 * Keeps a level badge and a progress ring in step with one XP record. ChangeTarget moves the
 * subscription from the old record to the new and draws at once; after that SetDisplay runs
 * whenever the record receives XP. The target comes from the local player at creation if there is
 * one, and later from the event for newly initialised class info.
 */
using Corvane.UI;

/// <summary>The level of the class that the hero plays, on a ring that fills on the way to the next one. It lies around the hero's face.</summary>
public sealed class ShipLevelViewController : Component
{
    const float FillTime = 0.2f, RingWidth = 6;

    public readonly Label _levelText = new() { Spot = Spot.All, TypeSize = Style.Small, Weight = TypeWeight.Bold, Color = Style.Ground, Text = "1" };
    public readonly Dial _levelFill = new() { Spot = Spot.All, Size = new(2 * RingWidth + 4), Width = RingWidth, Color = Style.Accent, Value = 0 };

    /// <summary>
    /// The record now followed, or null before the first target.
    /// </summary>
    XPLevel? _currentXpLevelData;

    public SceneObject Build() => new SceneObject("level", new Element { Spot = Spot.All, IsTouchable = false }, this).With(
        new SceneObject("way", _levelFill),
        new SceneObject("badge",
            new Panel { Spot = Spot.Bottom with { Pivot = new(0.5f) }, Position = new(0, -6), Size = new(50, 32), Corner = 16, Color = Style.Accent,
            TakesTouch = false }).With(new SceneObject("number", _levelText)));

    /// <summary>Follows another record.</summary>
    public void ChangeTarget(ClassInfo classInfo)
    {
        // Leaving the old record comes first, while the field still points to it; otherwise its XP
        // would go on triggering redraws here.
        StopFollowing();
        _currentXpLevelData = classInfo.PlayerXpData;
        _currentXpLevelData.E_EntityReceivedXP += SetDisplay;
        SetDisplay();
    }

    public void SetDisplay()
    {
        if (_currentXpLevelData is not { } level) return;
        _levelFill.ValueTo(level.GetProgressFraction(), FillTime).RealTime();
        // The text shown serves as memory of the last level, so the badge jumps when the level
        // changes and not at each gain of XP.
        if (_levelText.Text == $"{level.normalLevel}") return;
        _levelText.Text = $"{level.normalLevel}";
        _levelText.Place.PunchScale(new Vector3(1, 1, 0), 0.5f, 5, 0.5f);
    }

    protected override void OnCreated()
    {
        HeroManager.SE_ClassInfoInitialised += ChangeTarget;
        // The class info may have been set before this component existed, and its event would then
        // be missed.
        if (PhotonManager.localPlayerManager.OrNone() is { } player) ChangeTarget(player.classInfo);
    }

    protected override void OnDestroyed()
    {
        // The static event and the record both hold a reference to this component, so both have to
        // be released.
        HeroManager.SE_ClassInfoInitialised -= ChangeTarget;
        StopFollowing();
    }

    void StopFollowing()
    {
        if (_currentXpLevelData is not null) _currentXpLevelData.E_EntityReceivedXP -= SetDisplay;
    }
}

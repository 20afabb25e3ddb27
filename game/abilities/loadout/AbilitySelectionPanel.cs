using Corvane.UI;

/// <summary>Asks the player for the slot of an ability. While one cools down nothing is exchanged, and none has two places.</summary>
public sealed class AbilitySelectionPanel : UIPanel
{
    const float SecondsToLook = 0.5f;

    static readonly ViewPart Part = new(() => new AbilitySelectionPanel().Build(), viewName.AbilitySelectPanel);

    /// <summary>The ability to place; whoever opens the view sets it.</summary>
    public static AbilityData? displayedData;

    public SoundData? assignSFX = App.Definitions.Find<SoundData>("equip");

    readonly SceneObject slots = Parts.Row();

    public static event Action? OnAssignAbility;

    static HeroAbilities Abilities => HeroManager.localHero!.heroAbilities;

    public void AssignAbility(int slotIndex)
    {
        if (!TryAssign(displayedData!, slotIndex)) return;
        ShowSlots();
        assignSFX?.PlaySound();
        OnAssignAbility.Raise();
        Get<Element>()!.IsTouchable = false;
        this.PerformActionAfterDelay(() => ViewManager.instance.GoToPreviousView(), SecondsToLook);
    }

    /// <summary>
    /// Puts an ability into a slot, or tells the player why not. It comes with an artifact, so without that there is nothing to place.
    /// </summary>
    public static bool TryAssign(AbilityData ability, int slotIndex)
    {
        if (!ability.IsUnlocked()) return Refuse(CVLocalization.GetTranslation("Higher level required"));
        var artifact = ArtifactManager.GetArtifactOfAbility(ability.id);
        if (artifact is { IsOwned: false }) return Refuse(artifact.GetSource(), seconds: 3);
        if (Abilities.IsAbilityActive()) return Refuse(Texts.Fill(CVLocalization.GetTranslation("OnCooldown"), ("TIME", Abilities.MaxCurrentCooldown())));
        if (Abilities.TryGetAbility(ability.id, out _)) return Refuse(CVLocalization.GetTranslation("Already assigned"));
        Abilities.currentAblities.SetAbilitySlot(slotIndex, ability.id);
        if (artifact is not null) ArtifactManager.CarryAbility(artifact.localItemID, slotIndex);
        return true;
    }

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        if (HeroManager.localHero.Exists()) ShowSlots();
    }

    SceneObject Build() => Screens.Box(this, 860, Parts.Words(nameof(viewName.AbilitySelectPanel), Style.Heading, weight: TypeWeight.Bold), slots,
        Parts.Back());

    void ShowSlots() => slots.Fill(Enumerable.Range(0, CurrentAbilities.Slots), slot =>
        Abilities.Abilities[slot]?.data is { } data
            ? Parts.Tile(data.icon, data.Color, pressed: () => AssignAbility(slot)) : Parts.Tile(Icons.Plus, Style.Line, pressed: () => AssignAbility(slot)));

    static bool Refuse(string text, float seconds = 1)
    {
        AlertModule.Instance.Show(text, AlertType.ERROR, seconds);
        return false;
    }
}

/*
 * Lists the abilities of the hero's class, describes one of them and puts it into a slot.
 * Initialise makes the cards once; DisplayAbility then keeps the chosen ability in displayedData,
 * from which the arrow keys, the slot tiles and the assign button work. AssignAbility goes through
 * AbilitySelectionPanel.TryAssign, and Refresh redraws the slots afterwards, also when the other
 * panel reports an assignment. Opening brings cards, description and slots up to date, and closing
 * calls ArtifactSelectionPanel.Save.
 */
using Corvane.UI;

/// <summary>All that the hero's class can learn, what each ability does, and which ones are at hand.</summary>
public sealed class ClassDisplayPanel : UIPanel
{
    /// <summary>
    /// Columns serves the grid and the arrow keys alike; if the two differed, up and down would not
    /// land on the card above or below.
    /// </summary>
    const int SlotsShown = 3, Columns = 2;

    static readonly ViewPart Part = new(() => new ClassDisplayPanel().Build(), viewName.abilityView);

    public readonly List<HeroAbilityModule> modules = [];

    public readonly Label abilityName = new() { TypeSize = Style.Heading, Weight = TypeWeight.Bold, Wraps = true, FitsHeight = true, Across = Align.Start };
    public readonly Label abilityDescription = new() { TypeSize = Style.Body, Color = Style.Text, Wraps = true, FitsHeight = true, Across = Align.Start };
    public readonly Label abilityUnlockLevel = Parts.Text("", Style.Small, Style.Quiet), abilityCooldown = Parts.Text("", Style.Small, Style.Quiet);
    public readonly ImageBox abilityIcon = new() { Size = new(128) };
    public readonly ImageBox lockObject = new() { Image = Icons.Lock, Size = new(52), Color = Style.Quiet };

    /// <summary>How the ability is aimed, and its element; of each only the one that fits is there.</summary>
    public readonly Dictionary<AbilityControlType, SceneObject> controlTags;

    public readonly Dictionary<AbilityType, SceneObject> elementTags;

    public SoundData? assignSFX;

    readonly SceneObject _abilityPanel =
        new("abilities", new Element { Flow = new Grid { Cell = new(0, 112), Columns = Columns, Gap = 14, Padding = new(4) } });
    /// <summary>Abilities come with artifacts.</summary>
    readonly Label source = new() { TypeSize = Style.Small, Weight = TypeWeight.SemiBold, Wraps = true, FitsHeight = true, Across = Align.Start };

    readonly SceneObject slots = Parts.Row();
    readonly Panel picture = new() { Size = new(160), Corner = Style.WideCorner, TakesTouch = false };

    bool isInitialised;

    public ClassDisplayPanel()
    {
        // Keyed by type, so DisplayAbility can switch the tags by comparing keys; a type without
        // an entry simply shows no tag.
        controlTags = new()
        {
            [AbilityControlType.SINGLE_PRESS] = Tag("Tap", Style.Accent), [AbilityControlType.TARGET_SELECT] = Tag("Pick a spot", Style.Accent),
            [AbilityControlType.TARGET_DIRECTION] = Tag("Aim", Style.Accent), [AbilityControlType.HOLD] = Tag("Hold", Style.Accent),
        };
        elementTags = new()
        {
            [AbilityType.FIRE] = Tag("Fire", Style.Burned), [AbilityType.ICE] = Tag("Ice", Style.Frozen), [AbilityType.ELECTRIC] = Tag("Electric", Style.Rare),
            [AbilityType.MAGIC] = Tag("Magic", Style.Epic), [AbilityType.PHYSICAL] = Tag("Physical", Style.Common),
        };
    }

    /// <summary>An ability has got a slot.</summary>
    public static event Action? OnAssignAbility;

    /// <summary>The ability that is described.</summary>
    public AbilityData? displayedData { get; private set; }

    /// <summary>
    /// Looked up at each use, as the hero can be missing or replaced while the panel lives on.
    /// </summary>
    static HeroAbilities? Abilities => HeroManager.localHero.OrNone()?.heroAbilities;

    /// <summary>Makes the list of what the class can learn, by level.</summary>
    public void Initialise()
    {
        // Without a hero, or with an empty list, nothing is made and isInitialised stays false, so
        // the next opening tries again.
        if (HeroManager.localHero.OrNone()?.data.abilityData is not { Count: > 0 } abilities) return;
        // The modules are added in the order of the cards, which the arrow keys rely on. Unlock
        // levels 5, 1, 3 give cards 1, 3, 5; equal levels keep the order of the data, since
        // OrderBy is stable.
        _abilityPanel.Fill(abilities.OrderBy(ability => ability.unlockLevel), ability =>
        {
            var module = new HeroAbilityModule();
            var made = module.Build();
            module.Setup(ability);
            module.OnModulePressed += DisplayAbility;
            modules.Add(module);
            return made;
        });
        DisplayAbility(abilities[0]);
        isInitialised = true;
    }

    /// <summary>
    /// Draws the last described ability again, so a lock or an artifact that changed while the
    /// panel was closed is shown as it is now. Before the first choice it does nothing.
    /// </summary>
    public void DisplayAbility()
    {
        if (displayedData is not null) DisplayAbility(displayedData);
    }

    public void DisplayAbility(AbilityData data)
    {
        // Kept first of all, since the slot tiles, the arrow keys and the assign button read it
        // later rather than being handed the ability.
        displayedData = data;
        foreach (var module in modules) module.SetHighlighted(module.data == data);
        (abilityName.Text, abilityDescription.Text, abilityIcon.Image) = (data.GetTitle(), data.GetDescription(), data.icon);
        (picture.Color, picture.LowerColor) = (Color.Lerp(Style.Ground, data.Color, 0.3f), Color.Lerp(Style.Ground, data.Color, 0.75f));
        abilityUnlockLevel.Text = $"{CVLocalization.GetTranslation("Level")} {data.unlockLevel}";
        var seconds = data.cooldownTime.ToString();
        abilityCooldown.Text = $"{CVLocalization.GetTranslation("Cooldown")}: <color=#00FFFD>{seconds}</color> {CVLocalization.GetTranslation("Seconds")}";
        // At most one tag of each kind stays on, because keys are unique; the rest are switched
        // off, including those of the ability shown before.
        foreach (var (type, tag) in controlTags) tag.IsActive = type == data.type;
        foreach (var (type, tag) in elementTags) tag.IsActive = type == data.abiltyType;
        lockObject.Object.IsActive = !data.IsUnlocked();
        // An ability without an artifact leaves the line empty. With one, the source is named, in
        // the good colour if the artifact is owned and in the warm one if not.
        var artifact = ArtifactManager.GetArtifactOfAbility(data.id);
        (source.Text, source.Color) = (artifact?.GetSource() ?? "", artifact is { IsOwned: true } ? Style.Good : Style.Warm);
    }

    /// <summary>Lets the player choose among all slots.</summary>
    public void OnAssignButtonPressed()
    {
        if (displayedData is null) return;
        // The other panel takes the ability from its static field, so this is written before the
        // view opens. This panel stays visible beneath it.
        AbilitySelectionPanel.displayedData = displayedData;
        ViewManager.instance.ChangeView(viewName.AbilitySelectPanel, hideCurrent: false);
    }

    /// <summary>Puts the described ability into a slot at once.</summary>
    public void AssignAbility(int slotNumber)
    {
        // Slots count from 0, so the tile marked 1 passes 0. If the assignment is refused, there
        // is neither a sound nor a redraw.
        if (displayedData is null || !AbilitySelectionPanel.TryAssign(displayedData, slotNumber)) return;
        assignSFX?.PlaySound();
        Refresh();
    }

    protected override void OnCreated()
    {
        assignSFX ??= App.Definitions.Find<SoundData>("equip");
        // The selection panel can assign while this one is still open beneath it, and the slots
        // here have to follow. OnDestroyed removes the handler, as the event is static.
        AbilitySelectionPanel.OnAssignAbility += Refresh;
    }

    protected override void OnDestroyed() => AbilitySelectionPanel.OnAssignAbility -= Refresh;

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        // The cards are made at the first opening that finds abilities; later ones only update
        // them, so no card appears twice.
        if (!isInitialised) Initialise();
        else foreach (var module in modules) module.UpdateDisplay();
        DisplayAbility();
        ShowSlots();
    }

    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        // Comes once per closing, however many slots were changed in between.
        ArtifactSelectionPanel.Save();
    }

    SceneObject Build()
    {
        var card = Parts.Panel();
        (card.Size, card.Flow) = (new(760, 0), new Column { Padding = new(32, 28), Gap = 20 });
        var assign = Parts.Button("Assign", OnAssignButtonPressed, isMain: true, isRepeated: true);
        (assign.Get<Element>()!.Size, slots.Get<Element>()!.FitsWidth) = (new(0, Style.Tap), true);
        var list = Parts.Scroll(_abilityPanel);
        // Handed over as functions, not values, because Build runs before Initialise has made any
        // modules. FindIndex gives -1 as long as nothing is described.
        list.Add(new ArrowKeys(() => Columns, () => modules.FindIndex(module => module.data == displayedData), () => modules.Count, index =>
        {
            DisplayAbility(modules[index].data!);
            list.Get<ScrollView>()!.Centre(modules[index].Get<Element>()!);
        }));
        // All nine tags lie in one row, of which DisplayAbility leaves two at most.
        var tags = Parts.Row([.. controlTags.Values, .. elementTags.Values]);
        return Screens.Full(viewName.abilityView, this,
            new SceneObject("halves", new Element { Share = 1, Flow = new Row { Gap = 32, Across = Align.Stretch } }).With(
            list,
            new SceneObject("ability", card).With(
                Parts.Row(new SceneObject("picture", picture).With(new SceneObject("icon", abilityIcon)),
                    Parts.Column(new SceneObject("name", abilityName), new SceneObject("level", abilityUnlockLevel),
                        new SceneObject("cooldown", abilityCooldown)).Wide(), new SceneObject("lock", lockObject)),
                tags, new SceneObject("source", source), Parts.Scroll(Parts.Column(new SceneObject("text", abilityDescription))),
                new SceneObject("places", new Element { Size = new(0, 148), Flow = new Row { Gap = 20 } }).With(slots, assign.Wide()))));
    }

    /// <summary>What is at hand now; a tap puts the described ability there.</summary>
    void ShowSlots()
    {
        // Without a hero the tiles stay as they were.
        if (Abilities is not { } abilities) return;
        slots.Fill(Enumerable.Range(0, SlotsShown), slot =>
        {
            // Slots 0 to 2 must exist in Abilities, but may be empty: null then leads to the plus
            // sign and the plain line colour.
            var data = abilities.Abilities[slot]?.data;
            var tile = Parts.Tile(data?.icon ?? Icons.Plus, data?.Color ?? Style.Line, $"{slot + 1}", () => AssignAbility(slot));
            // Slot 0 reads 1 and answers to Digit1, so the mark on the tile is also its key.
            tile.Add(new KeyTouch { Key = Key.Digit1 + slot });
            return tile;
        });
    }

    void Refresh()
    {
        // Drawn before the event is raised, so listeners find the slots already up to date.
        ShowSlots();
        OnAssignAbility.Raise();
    }

    /// <summary>
    /// The term is both the object's name and the word to translate. One colour serves three times:
    /// faint for the ground, stronger for the border, full for the word.
    /// </summary>
    static SceneObject Tag(string term, Color color) =>
        new SceneObject(term, new Panel { Size = new(0, 44), FitsWidth = true, Corner = 14, Color = color.WithAlpha(0.16f), Border = color.WithAlpha(0.6f),
            TakesTouch = false, Flow = new Row { Padding = new(16, 0) } })
            .With(Parts.Words(term, Style.Small, color, TypeWeight.Bold));
}

/*
 * Shows a debug overlay of two side panels, switched by a button or its key. Build puts this
 * component and the button on an outer object and the panels on a child, so hiding the child
 * leaves the switch in reach. While the child is shown, OnFrame has Describe compose the whole
 * text anew, first the room and then the hero, in one reused StringBuilder. The other displays in
 * the panels look after their own texts.
 */
using System.Text;
using Corvane.UI;
using Stat = ModifierStatType;

/// <summary>
/// For development: at the press of P, all that the room knows of itself and the player, and every number of the hero. Other displays stand beside it. Players
/// never get it.
/// </summary>
public sealed class PhotonPropertyDisplay : Component
{
    const float Edge = 60, Width = 560;

    /// <summary>The displays end above the stick, or one could not steer while reading them.</summary>
    const float Bottom = 0.62f;

    /// <summary>
    /// Final values, read through GetHeroStat and written in this order.
    /// </summary>
    static readonly (string Name, Stat Stat)[] stats =
    [
        ("Crit", Stat.Crit_Chance), ("CritDamage", Stat.Crit_Damage), ("LuckyHit", Stat.Lucky_Hit_Chance), ("DodgeChance", Stat.Dodge_Chance),
        ("Health", Stat.Health), ("Shield", Stat.Shield),
        ("ShieldRegen", Stat.Shield_Regen), ("Armor", Stat.Armor), ("Range", Stat.Range), ("FireRate", Stat.Fire_Rate), ("ReloadTime", Stat.Reload_Time),
        ("AttackSpeed", Stat.Attack_Speed),
        ("MovementSpeed", Stat.Movement_Speed),
    ];

    /// <summary>
    /// Read from MultiplierDictionary, and by way of the sums also from AdditiveDictionary. Both
    /// are indexed without a fallback, so a stat added here needs an entry in each. The first two
    /// rows must stay in front, because the sums are spliced after them.
    /// </summary>
    static readonly (string Name, Stat Stat)[] factors =
    [
        ("Damage", Stat.Damage), ("Crit", Stat.Crit_Chance), ("DodgeChance", Stat.Dodge_Chance), ("CritDamage", Stat.Crit_Damage), ("Health", Stat.Health),
        ("Shield", Stat.Shield),
        ("ShieldRegen", Stat.Shield_Regen), ("Armor", Stat.Armor), ("Range", Stat.Range), ("AttackSpeed", Stat.Attack_Speed),
        ("MovementSpeed", Stat.Movement_Speed),
        ("Dmg-Burned", Stat.Damage_To_Burned), ("Dmg-Frozen", Stat.Damage_To_Frozen), ("Dmg-Stunned", Stat.Damage_To_Stunned),
        ("Dmg-Elites", Stat.Damage_To_Elites),
        ("Dmg-Poisoned", Stat.Damage_To_Poisoned), ("Dmg-Cursed", Stat.Damage_To_Cursed), ("Dmg-Pistol", Stat.Damage_With_Pistols),
        ("Dmg-Rifle", Stat.Damage_With_Rifles),
        ("Dmg-Sniper", Stat.Damage_With_Snipers), ("Dmg-Shotgun", Stat.Damage_With_Shotguns),
    ];

    /// <summary>The sums list one more, after the first two.</summary>
    static readonly (string Name, Stat Stat)[] sums = [.. factors[..2], ("Lucky Hit", Stat.Lucky_Hit_Chance), .. factors[2..]];

    /// <summary>
    /// Mirrors displayParent.IsActive. ToggleShow sets both together, and both begin as false;
    /// OnFrame asks the panel, not this field.
    /// </summary>
    public bool isActive;
    public required SceneObject displayParent;
    public required Label statsText;

    readonly StringBuilder text = new();

    public static SceneObject Build()
    {
        var stats = new Label { TypeSize = Style.Tiny, Color = Style.Text, Across = Align.Start, Down = Align.Start, Wraps = true, FitsHeight = true };
        // Begins hidden, which matches the initial false of isActive.
        var panel = new SceneObject("panel", new Element { Spot = Spot.All }) { IsActive = false }.With(
            Side(Spot.TopLeft, AccountTools.Build(), Parts.Scroll(new SceneObject("stats", stats)).Wide()),
            Side(Spot.TopRight, MasterClientDisplay.Build(), DebugDisplay.Build(), AttributeDebugDisplay.Build().Wide()));
        var display = new PhotonPropertyDisplay { displayParent = panel, statsText = stats };
        var key = DeveloperButton.Build(new Label { Text = "Numbers" }, display.ToggleShow, Key.P);
        (key.Get<Element>()!.Spot, key.Get<Element>()!.Position) = (Spot.BottomLeft, new(15, -15));
        return new SceneObject("developer", new Element { Spot = Spot.All }, display).With(panel, key);
    }

    public void ToggleShow() => displayParent.IsActive = isActive = !isActive;

    /// <summary>
    /// Object is the outer one that holds panel and button alike, so in a build that is not for
    /// debugging both are off.
    /// </summary>
    protected override void OnCreated() => Object.IsActive = App.Options.IsDebugBuild;

    protected override void OnFrame()
    {
        // Composing the text walks all properties and stats, so it is done only while somebody can
        // see it.
        if (displayParent.IsActive) statsText.Text = Describe();
    }

    string Describe()
    {
        text.Clear();
        DescribeRoom(PhotonManager.Client.Room);
        // Without a local hero, or while it has no stats yet, the text ends after the room.
        if (HeroManager.localHero.OrNone() is { heroStats: { } numbers } hero) DescribeHero(hero, numbers);
        return text.ToString();
    }

    void DescribeRoom(RealtimeRoom? room)
    {
        // Outside a room these lines still appear, with nothing after the captions, because each
        // null is written as an empty string.
        text.Append($"<color=green>Master Client:</color> {Plain(room?.Master.Nickname)}\n<color=green>Room:</color> {Plain(room?.Name)}\n<color=green>maxPlayers:</color> {room?.MaxPlayers}\n");
        // The player's own properties are listed with or without a room; those of the room need
        // one.
        List(PhotonManager.Client.LocalPlayer.Properties);
        text.Append("\n\n\n");
        if (room is not null) List(room.Properties);
        text.Append('\n');
    }

    void List(IReadOnlyDictionary<string, object> properties)
    {
        foreach (var (key, value) in properties) text.Append($"<color=green>Key:</color> {Plain(key)} <color=purple>Value:</color> {Plain(value)}\n");
    }

    void DescribeHero(HeroUnit hero, HeroStats numbers)
    {
        // Has no line break in front, unlike the lines from Add, since DescribeRoom has just ended
        // with one.
        text.Append($"<color=red>Damage:</color> {numbers.Damage}");
        foreach (var (name, stat) in stats)
        {
            var value = numbers.GetHeroStat(stat);
            // The cast cuts off the fraction, so a health of 87.6 is shown as 87. The other stats
            // keep theirs, as a chance of 0.25 would otherwise read 0.
            Add("red", name, stat is Stat.Health or Stat.Shield or Stat.Armor ? (int)value : value);
        }
        text.Append('\n');
        // Multipliers and sums carry the same suffix and are told apart by colour: orange here,
        // yellow for the sums.
        foreach (var (name, stat) in factors) Add("orange", name + " M", numbers.MultiplierDictionary[stat]);
        text.Append('\n');
        foreach (var (name, stat) in sums) Add("yellow", name + " M", numbers.AdditiveDictionary[stat]);
        text.Append('\n');
        Add("blue", "RollCooldown", hero.RollCooldown);
        Add("blue", "CurrentRollCount", hero.CurrentRollCount);
        Add("blue", "RollTimeoutPercentage", hero.RollTimeoutPercentage);
        Add("blue", "MaxRolls", hero.MaxRolls);
        text.Append('\n');
    }

    /// <summary>
    /// The break stands before the line, so the single break that DescribeHero appends after a
    /// group shows as an empty line. The invariant culture keeps the decimal point the same on
    /// every device.
    /// </summary>
    void Add(string color, string name, float value) => text.Append(FormattableString.Invariant($"\n<color={color}>{name}: </color>{value}"));

    /// <summary>Names and values come from other players too.</summary>
    static string Plain(object? value) => TextTags.Literal(value is Array several ? string.Join(", ", several.Cast<object>()) : $"{value}");

    /// <summary>
    /// Builds one column at the given upper corner. The offset is mirrored: 60 to the right for
    /// TopLeft, 60 to the left for any other spot. The height of minus Edge matches the 60 by which
    /// the panel is moved down from the top.
    /// </summary>
    static SceneObject Side(Spot spot, params ReadOnlySpan<SceneObject> content)
    {
        var ground = Parts.Panel();
        (ground.Spot, ground.Position) = (spot with { To = spot.To with { Y = Bottom } }, new(spot == Spot.TopLeft ? Edge : -Edge, Edge));
        (ground.Size, ground.Flow) = (new(Width, -Edge), new Column { Padding = new(24), Gap = 24 });
        return new SceneObject("side", ground).With(content);
    }
}

/*
 * Builds the smith that leads to the item upgrade view and turns away whoever has nothing to
 * upgrade. Build lets Stand set up the pad with its offers and then adds a ChangeView to that pad.
 * OpenPanel later searches the stored and carried items, and either presses that ChangeView or has
 * the robot say a refusal. The greeting runs in GreetingBot with the term from here.
 */
using Corvane.UI;
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

/// <summary>
/// A smith with one arm for talking and one for hammering. It works on legendary things only, and only on those that somebody has looked at before.
/// </summary>
public sealed class ItemUpgradeBot : GreetingBot
{
    /// <summary>
    /// "Hammer" is the whole left arm with its origin at the shoulder, so one turn in the clip
    /// swings arm, handle and head together.
    /// </summary>
    static readonly Model model = new("Upgrade Bot")
    {
        Both(Cylinder(0.34f, 1.2f).At(0.66f, 0.7f, 0).In(Paint.Frame), Box(0.9f, 0.44f, 1.4f, 0.25f, 0.8f).At(0.7f, 0.24f, 0.14f).In(Paint.Orange)),
        new Model("Body", 0, 1.3f, 0)
        {
            Cylinder(1.2f, 2.1f, 1.24f, 0.1f, 12).At(0, 1.06f, 0).In(Paint.Orange),
            Box(1.7f, 1.9f, 0.3f, 0.3f).At(0, 0.66f, 1.2f).In(Paint.Frame),
            Ring(1.28f, 0.24f, 0.85f, 14).At(0, 0.3f, 0).In(Paint.Steel),
            Cylinder(0.4f, 0.16f).At(0, 1.5f, 1.36f).Turned(90, 0, 0).In(Paint.OrangeLight),
            Both(Cylinder(0.24f, 1.3f, 0.8f, sides: 8).At(0.6f, 2.4f, -0.9f).In(Paint.Steel), Cylinder(0.18f, 0.1f, sides: 8).At(0.6f, 3.04f, -0.9f)
                .In(Paint.OrangeLight)),
            new Model("Head", 0, 2.4f, 0.1f)
            {
                Dome(0.9f, 0.9f).In(Paint.Steel),
                Box(1.5f, 0.6f, 1, 0.2f).At(0, 0.16f, 0.44f).In(Paint.Frame),
                Box(1.1f, 0.16f, 0.1f).At(0, 0.2f, 0.98f).In(Paint.OrangeLight),
                Box(1.4f, 0.5f, 0.5f, 0.3f, 0.5f).At(0, -0.26f, 0.78f).In(Paint.Shade),
            },
            new Model("Arm_Right", 1.66f, 1.7f, 0)
            {
                Sphere(0.5f, 10).In(Paint.Frame), Capsule(0.26f, 1.5f).At(0.16f, -0.7f, 0).In(Paint.Steel),
                Sphere(0.4f, 8).At(0.22f, -1.4f, 0.1f).In(Paint.Orange),
            },
            new Model("Hammer", -1.66f, 1.7f, 0)
            {
                Sphere(0.6f, 10).In(Paint.Frame), Capsule(0.36f, 1.7f).At(-0.1f, -0.3f, 0.7f).Turned(62, 0, 0).In(Paint.Steel),
                Cylinder(0.14f, 2.2f, sides: 8).At(-0.1f, 0, 1.6f).In(Paint.Frame), Box(0.9f, 0.8f, 1.5f, 0.15f).At(-0.1f, 1.1f, 1.6f).In(Paint.Steel),
                Box(0.96f, 0.3f, 0.3f).At(-0.1f, 1.1f, 1.6f).In(Paint.OrangeLight),
            },
        },
    };

    /// <summary>Two blows into the air, and a pause to admire them.</summary>
    static readonly Clip idle = new Clip(3.6f) { IsLoop = true }
        .Turn("Hammer", (0, 0, 0, 0), (0.5f, -44, 0, 0), (0.64f, 30, 0, 0), (0.9f, -40, 0, 0), (1.04f, 32, 0, 0), (1.5f, 0, 0, 0), (3.6f, 0, 0, 0))
        .Turn("Body", (0, 0, 0, 0), (0.5f, -4, 0, 0), (0.64f, 5, 0, 0), (0.9f, -4, 0, 0), (1.04f, 6, 0, 0), (1.6f, 0, 0, 0), (2.6f, 0, 5, 0), (3.6f, 0, 0, 0));

    /// <summary>
    /// Needs the model and the clip above it to be set already. In that clip the body dips at 0.64
    /// and 1.04 seconds, the same moments at which the hammer lands, so the keys of both tracks
    /// must be moved together.
    /// </summary>
    internal static readonly RobotLook look = new(model, idle) { Voice = "upgrade_bot", Light = Paint.OrangeLight };

    public static readonly Template Template = new("Item Upgrade Robot", () => new ItemUpgradeBot { Name = "Clank" }.Build());

    protected override string Hello => "tech_hello";

    public void Talk() => StartRoutine(Say("tech_l_1", "tech_l_2"));

    /// <summary>
    /// The answer when OpenPanel finds no fitting item; the view stays as it is.
    /// </summary>
    public void Deny() => StartRoutine(Say("tech_l_3"));

    /// <summary>
    /// The check is made at each press, so an item found or identified since the last one counts at
    /// once.
    /// </summary>
    public void OpenPanel()
    {
        const Rarity.RarityKey legendary = Rarity.RarityKey.legendary;
        // Items in the inventory and in the hero's bag count alike, and one that is no longer
        // unidentified is enough. With two unidentified legendaries, or none at all, Any gives
        // false and the robot refuses; identify one of them and the view opens.
        if (InventoryManager.Instance.GetByRarity(legendary).Concat(HeroManager.Instance.GetBagItemsByRarity(legendary))
            .Any(item => item.CustomItemData.State != ItemState.unidentified))
            _interactPad.Get<ChangeView>()!.OnButtonPress();
        else Deny();
    }

    SceneObject Build()
    {
        // The offer calls OpenPanel and does not name the view as its action, or the check for
        // legendaries would be passed by.
        var built = Stand(look, Offer(nameof(viewName.itemUpgradeView), Icons.Arrow, OpenPanel), Offer("Talk", Icons.Talk, Talk));
        // OpenPanel takes this component from the pad without a null check, so it has to be added
        // here, after Stand, before anybody can press the offer.
        _interactPad.Object.Add(new ChangeView { changeToView = viewName.itemUpgradeView });
        return built;
    }
}

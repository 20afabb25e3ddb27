/*
 * Lists newly unlocked abilities as tiles in a grid under a heading. BuildModules sets the grid to
 * suit the number of abilities and then fills it, and it hides the whole view when the collection
 * is empty.
 */
using Corvane.UI;

/// <summary>The abilities that a new level has brought within reach.</summary>
public sealed class LevelUpAbilityUnlockedView : Component
{
    const int MostInRow = 2;
    const float Width = 412, Gap = 16;

    public readonly SceneObject parent = new("abilities", new Element { FitsWidth = true, FitsHeight = true });

    public SceneObject Build() =>
        new SceneObject("new abilities", new Element { FitsHeight = true, Flow = new Column { Gap = 12, Across = Align.Middle } }, this).With(
        Parts.Words("NewAbilities", color: Style.Quiet, weight: TypeWeight.SemiBold), parent);

    /// <summary>Without any there is nothing to see.</summary>
    public void BuildModules(IReadOnlyCollection<AbilityData> abilities)
    {
        Object.IsActive = abilities.Count > 0;
        // The columns follow the count but stay between 1 and 2: one ability gets a single column,
        // five get two columns in three rows, and none still gives a valid grid.
        parent.Get<Element>()!.Flow = new Grid { Columns = Math.Clamp(abilities.Count, 1, MostInRow), Cell = new(Width, LevelUpScreenAbilityModule.Height),
            Gap = Gap };
        parent.Fill(abilities, ability => new LevelUpScreenAbilityModule().Setup(ability).Build());
    }
}

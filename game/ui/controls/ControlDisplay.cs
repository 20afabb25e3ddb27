namespace Corvane.UI;

/// <summary>The controls stand in every view over play.</summary>
static class ControlDisplay
{
    static readonly ViewPart Stick = new(() =>
    {
        var stick = ControlParts.Stick();
        stick.Add(new ViewElement { In = Entrance.Fade with { Seconds = 0.15f } });
        return stick;
    }, ViewPart.OverPlay) { GivesWayToDialogs = true };

    static readonly ViewPart Buttons = new(() =>
    {
        var abilities = ControlParts.Abilities();
        // Nobody who plays with keys sees the last, but its key finds it only where nothing covers it.
        SceneObject[] row = [ControlParts.Vehicle(), .. abilities, ControlParts.Roll()];
        var built = Screens.Display(new AbilityDisplay(Array.ConvertAll(abilities, button => button.Get<AbilityButton>()!)), Spot.All, default, default, null,
            [ControlParts.Fire(), .. row, SuperReady.Build()]);
        built.Add(new ControlLayout(row));
        return built;
    }, ViewPart.OverPlay) { GivesWayToDialogs = true };
}

/*
 * Shows the player's pets beside a host who speaks about the selected one, on opening and again
 * whenever the container raises Changed. Closing saves the artifact selection and pushes the pet
 * state.
 */
using Corvane.UI;

/// <summary>The meadow where the player's pets live, and where one of them is asked to come along.</summary>
public sealed class PetPanel : UIPanel
{
    static readonly ViewPart Part = new(() => new PetPanel().Build(), viewName.petView);

    public readonly InventoryPetContainer container = new();

    readonly RobotHost host = new(PetsBot.look) { Distance = 29 };

    protected override void OnPanelOpen()
    {
        container.UpdateDisplay();
        base.OnPanelOpen();
        container.ShowFollowing();
        Comment();
    }

    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        ArtifactSelectionPanel.Save();
        PetManager.PushPetState(false);
    }

    /// <summary>
    /// The key joins a prefix to the Id of the selection: with Id 7 it is PetsHello_7, or
    /// PetsUnknown_7 where the selection has no item.
    /// </summary>
    void Comment() => host.Say($"{(container.Selected.item is null ? "PetsUnknown" : "PetsHello")}_{container.Selected.data.Id}");

    SceneObject Build()
    {
        container.Changed += Comment;
        return Screens.Full(viewName.petView, this, host.BuildBeside(container.Build()));
    }
}

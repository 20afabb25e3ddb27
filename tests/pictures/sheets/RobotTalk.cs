/*
 * Walks the hero from robot to robot in one running world and pictures what each of them opens.
 * Placing the player on a pad and letting time pass is what sets a robot off, and the main view is
 * brought back before the next stop.
 */
using _SCRIPTS.Quest;
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>The hero before each robot of the base, with what the robot offers, and one that talks.</summary>
sealed class RobotTalk : Sheet
{
    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        Player.Begin(Player.Screens[1], "World");
        QuestManager.Instance.BeginAlone();
        foreach (var vendor in Hub.Vendors)
        {
            PhotonManager.localPlayer!.Place.Position = vendor.Pad;
            App.RunFor(2.2f);
            // A view other than the main one has opened, so it gets another 1.5 seconds before the
            // picture.
            if (ViewManager.instance.CurrentView!.name != viewName.mainView) App.RunFor(1.5f);
            if (Next(vendor.Robot.Name)) yield return Player.Look();
            if (ViewManager.instance.CurrentView!.name != viewName.mainView) Player.Open(viewName.mainView);
            if (vendor.Robot != StashBot.Template) continue;
            App.Scenes.FindAll<StashBot>().Single().Talk();
            App.RunFor(0.6f);
            if (Next("stash offer")) yield return Player.Look();
            // The text with an OK button is searched for again before the second click, as the
            // first click may have changed which one has it.
            App.Scenes.FindAll<NPCText>().First(text => text.okButton is not null).OnOkButtonClicked();
            App.RunFor(0.2f);
            App.Scenes.FindAll<NPCText>().First(text => text.okButton is not null).OnOkButtonClicked();
            App.RunFor(0.4f);
        }
        PhotonManager.localPlayer!.Place.Position = App.Scenes.FindAll<ShipyardPad>().Single().Place.Position + Turn.Direction(Hub.Yaw + 200) * 5;
        App.RunFor(2);
        if (Next("hero stand")) yield return Player.Look();
        PhotonManager.localPlayer!.Place.Position = Hub.ToWorld(-3, -35);
        var bubble = App.Scenes.FindAll<NPCBot>().Single().npcText;
        // Waits until the speech bubble has grown to nine tenths of its size, for at most 1200
        // frames or 20 seconds, and then goes on either way.
        for (var frames = 0; frames < 1200 && bubble.Place.LocalScale.X < 0.9f; frames++) App.RunFrame(1 / 60f);
        App.RunFor(0.5f);
        if (Next("idle robot")) yield return Player.Look();
    }
}

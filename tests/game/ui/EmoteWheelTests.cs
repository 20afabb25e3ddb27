using Corvane.UI;

namespace Corvane.Tests;

public sealed class EmoteWheelTests : ItemScreenTest
{
    Image? Picture => Player.emoteDisplay.emoteImage.Image;

    /// <summary>Puts a finger on the slot with a number, and lifts it there or in the middle of the wheel.</summary>
    static void Choose(int slot, bool letsGoThere)
    {
        var slots = App.Scenes.FindAll<EmoteSlot>();
        var finger = App.Touches.Press(slots[slot].Get<Element>()!.MiddlePixel);
        App.RunFor(0.1f);
        if (!letsGoThere) finger.MoveTo(App.Canvas.ScreenSize / 2);
        App.RunFor(0.1f);
        finger.Lift();
        App.RunFor(0.6f);
    }

    [Fact]
    public void Letting_go_over_an_emote_closes_the_wheel_and_performs_it()
    {
        var hearts = DataStore.Emotes.itemDataList.FindIndex(emote => emote.localItemID == "emote_heart");
        Open(viewName.emoteView);
        Choose(hearts, letsGoThere: false);
        Assert.Equal((viewName.emoteView, null), (Views.CurrentView!.name, Picture));
        Choose(hearts, letsGoThere: true);
        Assert.Equal((viewName.mainView, StatIcons.Health), (Views.CurrentView!.name, Picture));
    }
}

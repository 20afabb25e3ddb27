/*
 * Opens the emote wheel and picks from it by finger and by keys, then checks the current view and
 * the picture above the player. An emote's index in the data list also serves as the index of its
 * slot, so both have to keep the same order.
 */
using Corvane.UI;

namespace Corvane.Tests;

public sealed class EmoteWheelTests : ItemScreenTest
{
    Image? Picture => Player.emoteDisplay.emoteImage.Image;

    /// <summary>Puts a finger on the slot with a number, and lifts it on another one, or in the middle of the wheel.</summary>
    static void Slide(int from, int? to)
    {
        var slots = App.Scenes.FindAll<EmoteSlot>();
        var finger = App.Touches.Press(slots[from].Get<Element>()!.MiddlePixel);
        App.RunFor(0.1f);
        finger.MoveTo(to is { } slot ? slots[slot].Get<Element>()!.MiddlePixel : App.Canvas.ScreenSize / 2);
        App.RunFor(0.1f);
        finger.Lift();
        App.RunFor(0.6f);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Letting_go_over_an_emote_closes_the_wheel_and_performs_it(int slotsAway)
    {
        var hearts = DataStore.Emotes.itemDataList.FindIndex(emote => emote.localItemID == "emote_heart");
        Open(viewName.emoteView);
        // Lifting in the middle hits no slot: the wheel stays open and no picture appears.
        Slide(hearts, to: null);
        Assert.Equal((viewName.emoteView, null), (Views.CurrentView!.name, Picture));
        // With 0 the finger starts and ends on the hearts. With 1 it starts on the next slot,
        // wrapping at the end of the list, so the slot it is lifted on decides.
        Slide((hearts + slotsAway) % DataStore.Emotes.itemDataList.Count, to: hearts);
        Assert.Equal((viewName.mainView, StatIcons.Health), (Views.CurrentView!.name, Picture));
    }

    [Fact]
    public void The_keys_alone_find_an_emote_too()
    {
        Open(viewName.emoteView);
        // Down chooses a slot and Enter performs it. Which emote that is stays open, so the check
        // is just for some picture.
        foreach (var key in new[] { Key.Down, Key.Enter })
        {
            App.Touches.Keys.Press(key);
            App.RunFor(0.1f);
            App.Touches.Keys.Lift(key);
            App.RunFor(0.6f);
        }
        Assert.Equal(viewName.mainView, Views.CurrentView!.name);
        Assert.NotNull(Picture);
    }
}

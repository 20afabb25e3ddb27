/*
 * Plays out popups, notifications, questions, modal dialogs and toasts on simulated time and
 * checks which of them is up, what it says and which answer callback runs. A test puts its request
 * to Views, ConfirmationPopup or AlertModule, lets App.RunFor carry the entrance, the wait or the
 * exit, and then reads the state. The seconds in those calls are therefore part of what is tested:
 * they are chosen to fall just before or just after the moment at which something has to change.
 */
namespace Corvane.Tests;

public class PopupTests : CanvasTest
{
    /// <summary>
    /// Null means that no popup is shown, not that none is queued: one that waits for its turn does
    /// not count here.
    /// </summary>
    static Popup? Current => App.Scenes.FindAll<Popup>().Find(popup => popup.uiElement.IsShown);

    /// <summary>
    /// Stands in for both answers where an invitation has to run out by itself, so a timeout that
    /// called either of them would raise a failure.
    /// </summary>
    static void NoAnswer() => Assert.Fail("Nobody has answered");

    static Element Box => Views.notificationView!.Get<Element>()!;

    [Fact]
    public void The_same_message_is_not_queued_twice_and_can_come_again()
    {
        var shown = 0;
        Views.notificationView!.uiElement.InStarted += () => shown++;
        for (var i = 0; i < 2; i++) Views.ShowNotificationPopup(notificationViewName.inventoryFull);
        App.RunFor(0.5f);
        // This request comes half a second into the first showing. The single start counted below
        // shows that it is dropped too, and not queued behind the first.
        Views.ShowNotificationPopup(notificationViewName.inventoryFull);
        App.RunFor(4);
        Assert.Equal(1, shown);
        Assert.False(Box.IsShown);

        // Two different messages do queue. The tap ends the first, and the 0.7 s after it bring in
        // the second, so the count goes from 1 to 3 and the box ends with the text of
        // inventoryFull, which is accepted again now that its first showing is over.
        Views.ShowNotificationPopup(notificationViewName.stashFull);
        Views.ShowNotificationPopup(notificationViewName.inventoryFull);
        App.RunFor(0.5f);
        Tap(Box);
        App.RunFor(0.7f);
        Assert.Equal(3, shown);
        Assert.Equal("Your bag is full", ((NotificationPopupView)Views.notificationView)._message.Text);
    }

    [Fact]
    public void A_popup_waits_until_it_does_not_disturb_and_the_next_waits_for_it()
    {
        App.Scenes.Add(new SceneObject("player", new PlayerManager()));
        Open(viewName.inventoryView);
        // Both requests fall while the inventory is open, so both are held back; they later appear
        // in the order in which they were made.
        Views.ShowQuestCompletedPopup("a quest");
        Views.ShowSeasonLevelUpPopup();
        App.RunFor(1);
        Assert.Null(Current);
        Views.GoToPreviousView();
        App.RunFor(0.8f);
        Assert.Equal("Quest complete", Current!.title.Text);
        // The first popup makes room by itself: 4.3 s after the inventory has closed the second
        // one is up.
        App.RunFor(3.5f);
        Assert.Equal("Season level up!", Current!.title.Text);
        App.RunFor(4);
        // Searches for popups of any state, which asks for more than Current being null: none may
        // be left over.
        Assert.Empty(App.Scenes.FindAll<Popup>());
    }

    [Theory]
    [InlineData(true, viewName.questView, false)]
    [InlineData(true, viewName.inventoryView, true)]
    [InlineData(false, viewName.questView, true)]
    public void A_complete_quest_makes_way_for_the_quests_and_other_news_stays(bool isQuest, viewName opened, bool stays)
    {
        App.Scenes.Add(new SceneObject("player", new PlayerManager()));
        if (isQuest) Views.ShowQuestCompletedPopup("a quest");
        else Views.ShowSeasonLevelUpPopup();
        // The popup is up before the view opens, so this is about closing a shown popup, not about
        // holding back a queued one. The rows that stay also show that the time run here is too
        // short for a popup to run out by itself.
        App.RunFor(0.8f);
        Assert.NotNull(Current);
        Open(opened);
        App.RunFor(0.8f);
        Assert.Equal(stays, Current is not null);
    }

    [Fact]
    public void Escape_means_no()
    {
        var answers = new List<string>();
        ConfirmationPopup.Instance.Open("Leave?", () => answers.Add("yes"), () => answers.Add("no"));
        App.RunFor(0.7f);
        // Time runs after the press and again after the lift, so the single entry expected below
        // also shows that the two together do not answer twice.
        App.Touches.Keys.Press(Key.Escape);
        App.RunFor(0.1f);
        App.Touches.Keys.Lift(Key.Escape);
        App.RunFor(0.1f);
        Assert.Equal(["no"], answers);
    }

    [Fact]
    public void Only_the_first_answer_counts()
    {
        var answers = new List<string>();
        Open(viewName.socialView);
        Views.ShowSmallConfirmationPopup("Remove Juniper?", "", () => answers.Add("yes"), () => answers.Add("no"));
        App.RunFor(0.5f);
        // Both buttons are looked up before the first tap, so the second tap goes to the same
        // popup although its question has been answered by then.
        var (yes, no) = (Button("Accept"), Button("Decline"));
        Tap(yes);
        Tap(no);
        App.RunFor(1);
        Assert.Equal(["yes"], answers);
        Assert.Null(Current);
    }

    [Fact]
    public void The_answers_to_a_screen_say_what_they_do_and_are_found_by_the_arrow_keys()
    {
        Open(viewName.socialView);
        // Only the labels change: "RemoveFriend" is shown as "Remove", while the objects keep the
        // names Accept and Decline by which they are found below.
        Views.ShowSmallConfirmationPopup("Remove Juniper?", "")!.NameAnswers("RemoveFriend", "Back");
        App.RunFor(1);
        Assert.Equal(("Remove", "Back"), (Button("Accept").GetBelow<Label>()!.Text, Button("Decline").GetBelow<Label>()!.Text));
        // The order matters, because Left starts from the button that Down has chosen. Chosen is
        // read with no frame in between, so the key call itself has to move the choice.
        foreach (var (key, answer) in new[] { (Key.Down, "Accept"), (Key.Left, "Decline") })
        {
            App.Touches.Keys.Press(key);
            App.Touches.Keys.Lift(key);
            Assert.Equal(answer, App.Touches.Keys.Chosen?.Object.Name);
        }
    }

    [Fact]
    public void Whoever_presses_withdraw_twice_is_asked_once_and_for_another_request_about_that_one()
    {
        FriendsManager.friendList = [new("1", "Juniper", ["requestee"]), new("2", "Mara", ["requestee"])];
        Open(viewName.socialView);
        var sent = App.Scenes.FindAll<FriendsDisplay>()[0];
        // Asking about Juniper again leaves one popup, and asking about Mara while that question
        // is still open must replace it: Assert.Single fails as soon as a second popup exists.
        foreach (var (card, name) in new[] { (0, "Juniper"), (0, "Juniper"), (1, "Mara") })
        {
            sent.RefreshList(2);
            sent.modulelist[card].RemoveFriend();
            App.RunFor(1);
            Assert.EndsWith(name, Assert.Single(App.Scenes.FindAll<Popup>()).description.Text);
        }
        // The list is static and would otherwise carry both friends into later tests.
        FriendsManager.friendList = [];
    }

    [Fact]
    public void An_invitation_runs_out_also_while_it_waits()
    {
        Open(viewName.inventoryView);
        Views.ShowSmallConfirmationPopup("Duel?", "", NoAnswer, NoAnswer, hideAfterTime: true);
        Views.ShowBonusObjectiveCompleteUpPopup();
        // The invitation is first in line, but its time passes while the inventory holds it back,
        // so the bonus objective is what appears once the way is free.
        App.RunFor(8.2f);
        Views.GoToPreviousView();
        App.RunFor(1);
        Assert.Equal("Bonus objective met", Current!.title.Text);
        // Lets the bonus popup run out, so that Current can only be the invitation from here on.
        App.RunFor(4);

        Views.ShowSmallConfirmationPopup("Duel?", "", NoAnswer, NoAnswer, hideAfterTime: true);
        // The limit is bracketed from both sides: the invitation is still up at 7.8 s and gone at
        // 8.4 s.
        App.RunFor(7.8f);
        Assert.NotNull(Current);
        App.RunFor(0.6f);
        Assert.Null(Current);
    }

    [Fact]
    public void A_question_lies_over_its_view_and_every_answer_closes_it()
    {
        Open(viewName.inventoryView);
        var below = View(viewName.inventoryView).elements[0];
        // The first action goes back by itself. Since the inventory must still be shown
        // afterwards, the answer and its action together must not step back past it. The other
        // rows answer with no action at all.
        foreach (var (answer, action) in new (string, Action?)[] { ("Yes", () => Views.GoToPreviousView()), ("No", null), ("Yes", null) })
        {
            ConfirmationPopup.Instance.Open("Sure?", action, action);
            App.RunFor(0.7f);
            Assert.True(below.IsShown);
            Tap(Button(answer));
            App.RunFor(0.7f);
            Assert.Equal(viewName.inventoryView, Shown);
        }
    }

    [Fact]
    public void A_dialog_that_was_hidden_meanwhile_does_not_come_back()
    {
        var element = new ViewElement();
        Views.overallSafeAreaParent!.With(new SceneObject("dialog", new Element(), element));
        Views.AddToModal(modalViewName.npcDialog, element);
        Views.ShowModalView(modalViewName.npcDialog);
        Assert.True(element.IsShown);
        // Showing a dialog that is already up restarts it: it is hidden at once and back within
        // half a second.
        Views.ShowModalView(modalViewName.npcDialog);
        Assert.False(element.IsShown);
        App.RunFor(0.5f);
        Assert.True(element.IsShown);
        Views.ShowModalView(modalViewName.npcDialog);
        // Hides the dialog in the middle of such a restart, and the return that was under way must
        // not complete.
        Views.HideCurrentModal();
        App.RunFor(1);
        Assert.False(element.IsShown);
    }

    [Fact]
    public void A_new_toast_lives_its_full_time()
    {
        var toast = AlertModule.Instance;
        toast.Show("first");
        App.RunFor(1.5f);
        toast.Show("second", AlertType.WARNING);
        // The second toast is still at full height 1.8 s after its own start and gone at 2.3 s.
        // The time of the first would have ended 0.3 to 0.8 s into the second, so it must not cut
        // that one short.
        App.RunFor(1.8f);
        Assert.Equal(("second", 1), (toast.textMessage.Text, toast.Place.LocalScale.Y));
        App.RunFor(0.5f);
        Assert.Equal(0, toast.Place.LocalScale.Y);
    }

    /// <summary>An upgrade is picked while the game stands still, and the player takes as long as it likes.</summary>
    [Fact]
    public void What_tells_of_something_does_not_lie_across_a_pick()
    {
        var toast = AlertModule.Instance;
        toast.Show("Wave 3 cleared");
        Views.ShowBonusObjectiveCompleteUpPopup();
        App.RunFor(0.6f);
        Assert.NotNull(Current);
        Open(viewName.buffSelectView);
        Assert.Equal((null, 0), (Current, toast.Place.LocalScale.Y));

        toast.Show("told while one picks");
        App.RunFor(1);
        // The time scale is 0 here, yet the toast comes up and is gone after 2.5 s, so it must not
        // depend on scaled time.
        Assert.Equal((0, 1), (App.Time.Scale, toast.Place.LocalScale.Y));
        App.RunFor(1.5f);
        Assert.Equal(0, toast.Place.LocalScale.Y);
    }
}

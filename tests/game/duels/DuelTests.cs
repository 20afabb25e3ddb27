/*
 * Plays duels between this game and a second copy of it, both connected to one test server. The
 * static methods of Rival act on this game when called directly, and on the other when handed to
 * rival.Do or rival.Ask. Neither game moves by itself: Run advances both by one frame, while
 * AwaitHere and AwaitThere advance one and freeze the other, which is how late news and dropped
 * players are staged. The constructor brings both into the hub as friends. A duel then starts by
 * invitation through Begin or by search through FindEachOther, and the two count differently.
 */
using Corvane.Server.Contract;

namespace Corvane.Tests;

/// <summary>Two whole games at one server.</summary>
public sealed class DuelTests : BackendTest
{
    const float Frame = 0.03f;

    readonly SecondCopy rival;

    /// <summary>
    /// The order matters: both must be in the chat before the request is sent, the request must
    /// have arrived before it is accepted, and both must see the friendship before a test can
    /// invite.
    /// </summary>
    public DuelTests()
    {
        PhotonManager.PHOTON_ROOM_TYPE = PhotonRoomType.MULTIPLAYER;
        WayIntoHub.Play();
        FinishLogin();
        rival = new SecondCopy(Path.Combine(DataFolder, "second"), PlayfabManager.ServerAddress);
        rival.EnterHub();
        Await(() => ChatManager.Instance.IsConnected && rival.Ask(IsInChat));
        FriendsManager.AddFriend(rival.Ask(Rival.Id), "", null);
        // The state names the part of the other one: this player asked and so reads REQUESTEE,
        // while the rival reads REQUESTER.
        Await(() => Rival.State() == "REQUESTEE" && rival.Ask(Rival.State) == "REQUESTER");
        rival.Do(Rival.AcceptFriend);
        Await(() => Rival.State() == "CONFIRMED" && Rival.SeesFriend() && rival.Ask(Rival.SeesFriend));
        // The single & asks both games at every check, even while this one still answers no.
        Await(() => Rival.HasReadNews() & rival.Ask(Rival.HasReadNews));
    }

    /// <summary>
    /// The other copy is ended before this app and the server of the base class, and the game mode
    /// goes back to free roam for the next test.
    /// </summary>
    public override void Dispose()
    {
        rival.End();
        Game.SetCurrentGameMode(GameMode.FreeRoam);
        App.Quit();
        base.Dispose();
    }

    /// <summary>
    /// Both games move on between two checks, so this fits what needs an answer from the other
    /// side.
    /// </summary>
    void Await(Func<bool> condition) => Patience.Until(condition, Run);

    void Run()
    {
        App.RunFrame(Frame);
        rival.Play(Frame);
    }

    /// <summary>
    /// The seconds are those of this game's clock; the rival gets the same number of equal frames.
    /// </summary>
    void Run(float seconds)
    {
        for (var end = App.Time.Now + seconds; App.Time.Now < end;) Run();
    }

    /// <summary>
    /// It may be asked while the other game still starts, so a missing manager counts as not
    /// connected.
    /// </summary>
    static bool IsInChat() => ChatManager.Instance.OrNone() is { IsConnected: true };

    /// <summary>
    /// A duel by invitation, which needs the friendship from the constructor and does not count for
    /// the rank.
    /// </summary>
    void Begin()
    {
        Rival.Invite();
        Await(() => rival.Ask(Rival.IsAsked));
        rival.Do(Rival.Accept);
        Await(() => Rival.Fights() && rival.Ask(Rival.Fights));
    }

    /// <summary>
    /// A duel by search with whoever comes, which counts for the rank.
    /// </summary>
    void FindEachOther()
    {
        Rival.Search();
        rival.Do(Rival.Search);
        Await(() => Rival.Fights() && rival.Ask(Rival.Fights));
    }

    static bool ShowsPoints() => App.Scenes.FindAll<PvPEndPanel>().Single().currentRankText.Object.Parent!.IsActive;

    /// <summary>
    /// The hub takes 12 players, so a limit of two tells a duel's room from it.
    /// </summary>
    static bool IsInRoomForTwo() => PhotonManager.Client.Room is { MaxPlayers: 2 };

    /// <summary>This game stands still meanwhile.</summary>
    void AwaitThere(Func<bool> condition) => Patience.Until(() => rival.Ask(condition), () => rival.Play(Frame));

    /// <summary>The other game stands still meanwhile.</summary>
    void AwaitHere(Func<bool> condition) => Patience.Until(condition, () => App.RunFrame(Frame));

    [Fact]
    public void The_third_death_decides_the_duel_alike_for_both()
    {
        Begin();
        // The rival falls three times. This side reads 3:2, 3:1 and 3:0, while the other reads the
        // same with the numbers swapped.
        for (var left = 2; left >= 0; left--)
        {
            // The rival has to be back in the fight before it can die again.
            Await(() => rival.Ask(Rival.Fights));
            rival.Do(Rival.Die);
            var (here, there) = ($"3:{left}", $"{left}:3");
            Await(() => Rival.Lives() == here && rival.Ask(Rival.Lives) == there && Rival.SeesOpponentFall());
        }
        Await(() => Rival.Result() == "Victory" && rival.Ask(Rival.Result) == "Defeat");
        Await(() => Rival.IsHome() && rival.Ask(Rival.IsHome));
        // Room for 12 means that the player is in a hub again, and the arena must be gone as well.
        Assert.Equal((12, null), (PhotonManager.Client.Room!.MaxPlayers, PvPManager.Instance.arenaInstance));
    }

    [Fact]
    public void A_question_stays_until_it_is_answered_also_when_the_hero_comes_back()
    {
        PvPManager.Instance.StartAIMatch();
        Await(() => ViewManager.instance.CurrentView?.name == viewName.PvPView);
        HeroManager.localHero!.Die();
        Run(2);
        // The question opens while the hero is dead, so its return, which would normally bring the
        // duel's view back, meets an open popup.
        ConfirmationPopup.Instance.Open("Leave?", () => { });
        Await(() => !HeroManager.localHero.IsDead);
        Run(2);
        Assert.Equal(viewName.confirmationView, ViewManager.instance.CurrentView!.name);
        ConfirmationPopup.Instance.OnDeclineButtonPress();
        Await(() => ViewManager.instance.CurrentView?.name == viewName.PvPView);
    }

    [Fact]
    public void A_partner_that_was_beaten_comes_again_until_the_player_leaves()
    {
        // The second round shows that ending a practice leaves nothing behind that hinders the
        // next.
        for (var practice = 0; practice < 2; practice++)
        {
            PvPManager.Instance.StartAIMatch();
            for (var partner = 0; partner < 2; partner++)
            {
                Await(() => UnitManager.Instance.activeUnits.Count > 0);
                Assert.Single(UnitManager.Instance.activeUnits).KillUnit();
                // A beaten partner leaves the list at once; the next one comes only after frames
                // have run.
                Assert.Empty(UnitManager.Instance.activeUnits);
            }
            Await(() => UnitManager.Instance.activeUnits.Count > 0);
            PvPManager.Instance.EndPvPMatch();
            Await(() => Rival.IsHome() && ViewManager.IsAtRest);
            // A partner whose return was already under way when the match ended would appear
            // within this time.
            Run(4);
            Assert.DoesNotContain(UnitManager.Instance.activeUnits, unit => unit.data!.id == Enemies.AIPLAYER);
        }
    }

    [Fact]
    public void Whoever_leaves_has_lost()
    {
        Begin();
        rival.Do(Rival.Leave);
        Await(() => Rival.Result() == "Victory" && rival.Ask(Rival.Result) == "Defeat");
        Assert.Contains(CVLocalization.GetTranslation("just Left"), App.Scenes.FindAll<PvPEndPanel>().Single().leaverText.Text);
        Await(() => Rival.IsHome() && rival.Ask(Rival.IsHome));
    }

    [Fact]
    public void Whoever_closes_the_game_has_lost_points_too()
    {
        FindEachOther();
        // Taking the calls empties the list, so what is counted below was sent after this point.
        TakeSent();
        rival.End();
        Await(() => Rival.Result() == "Victory");
        Await(Rival.IsHome);
        var counted = TakeSent().Where(call => call.StartsWith("updatePlayerVersusStatistic")).Select(call => call.Contains("\"playerWon\":true"));
        // One loss and one win have to be reported, though the loser's game is closed. Sorting
        // puts false first, whoever reported sooner.
        Assert.Equal([false, true], counted.Order());
    }

    [Fact]
    public void Whoever_lets_the_game_stand_still_neither_shoots_nor_wins()
    {
        Begin();
        rival.Do(Rival.PullTrigger);
        Await(Rival.IsShotAt);
        rival.Do(Rival.GoAway);
        // From here this game runs alone, so the shots have to stop and the win has to come
        // without any help from the other copy.
        Patience.Until(() => !Rival.IsShotAt(), () => App.RunFrame(Frame));
        Patience.Until(() => Rival.Result() == "Victory", () => App.RunFrame(Frame));
        rival.Do(Rival.ComeBack);
        // The rival learns of its defeat after it has come back and both games run again.
        Await(() => rival.Ask(Rival.Result) == "Defeat");
        Await(() => Rival.IsHome() && rival.Ask(Rival.IsHome));
    }

    [Fact]
    public void Nobody_meets_a_game_that_stands_still_before_it_goes_on()
    {
        rival.Do(Rival.Search);
        Await(() => rival.Ask(Rival.IsSearching));
        rival.Do(Rival.GoAway);
        Rival.Search();
        // The rival gets no frames while it is away, so this player finds nobody and keeps
        // searching until the other returns.
        Patience.Until(Rival.IsSearching, () => App.RunFrame(Frame));
        rival.Do(Rival.ComeBack);
        Await(() => Rival.Fights() && rival.Ask(Rival.Fights));
    }

    /// <summary>Without an answer the opponent counts as an equal.</summary>
    [Theory]
    [InlineData(true, true)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void Only_a_duel_with_whoever_comes_counts_for_the_rank(bool isChance, bool knowsOpponent)
    {
        int? points = null;
        // Naming a call here makes the server fail it, so this player never learns the points of
        // its opponent.
        if (!knowsOpponent) Failing.Add("getOpponentStatistic");
        if (isChance) FindEachOther();
        else Begin();
        rival.Do(Rival.Leave);
        Await(() => Rival.Result() == "Victory");
        if (isChance) Await(ShowsPoints);
        // The other one leaves the room while this one is on its way: nobody has to be looked for in its place.
        AwaitHere(() => !PvPManager.Instance.PvPInProgress);
        AwaitThere(Rival.IsHome);
        Await(Rival.IsHome);
        Gateway.GetPlayerVersusStatistic(value => points = value);
        Run(0.5f);
        // A win over an equal brings 30, also when the opponent's points are unknown. After an
        // invitation no value arrives.
        Assert.Equal(isChance ? 30 : null, points);
    }

    /// <summary>Both points are asked for at the same moment.</summary>
    [Fact]
    public void A_fault_as_the_duel_begins_does_not_change_what_it_is_worth()
    {
        // Both get points first, so that a report with 0 for the opponent would show that the
        // failed reading was taken for the truth.
        Rival.WinPoints();
        rival.Do(Rival.WinPoints);
        Failing.UnionWith([nameof(ReadStatistic), "getOpponentStatistic"]);
        FindEachOther();
        Run(1);
        Failing.Clear();
        // The fault lasts one second; these three leave time for the points to be asked for again
        // before the duel ends.
        Run(3);
        TakeSent();
        rival.Do(Rival.Leave);
        Await(() => Rival.Result() == "Victory");
        Await(ShowsPoints);
        Assert.Contains(TakeSent(), call => call.StartsWith("updatePlayerVersusStatistic") && !call.Contains("\"opponentStatistic\":0"));
    }

    [Fact]
    public void Whose_hero_has_not_fallen_loses_no_points()
    {
        FindEachOther();
        // The rival declares this player beaten. The duel ends as a defeat here, yet no loss may
        // be reported for it.
        rival.Do(Rival.TakeOpponentsLives);
        Await(() => Rival.Result() == "Defeat");
        Await(() => Rival.IsHome() && rival.Ask(Rival.IsHome));
        Assert.DoesNotContain(TakeSent(), call => call.StartsWith("updatePlayerVersusStatistic") && call.Contains("\"playerWon\":false"));
    }

    [Fact]
    public void Of_two_who_give_up_at_once_one_has_won()
    {
        FindEachOther();
        TakeSent();
        // Both leave before either game has run another frame, so neither can know of the other's
        // choice.
        Rival.Leave();
        rival.Do(Rival.Leave);
        Await(() => Rival.Result().Length > 0 && rival.Ask(Rival.Result).Length > 0);
        Assert.Equal(["Defeat", "Victory"], new[] { Rival.Result(), rival.Ask(Rival.Result) }.Order());
        // Leaving once more after the result is known must not start a second way home, which
        // would cover the screen.
        Rival.Leave();
        Run(0.5f);
        Assert.False(TransitionScreen.IsCovering);
        Await(() => Rival.IsHome() && rival.Ask(Rival.IsHome));
        var counted = TakeSent().Where(call => call.StartsWith("updatePlayerVersusStatistic")).Select(call => call.Contains("\"playerWon\":true"));
        Assert.Equal([false, true], counted.Order());
    }

    [Fact]
    public void Whoever_gives_up_does_not_wait_long_for_the_room()
    {
        Begin();
        // The server takes its time with whoever asks for too much.
        for (var i = 0; i < 10 * RealtimeLimits.RequestsPerSecond; i++) PhotonManager.Client.SetAccess(isOpen: false, isVisible: false);
        var start = App.Time.Now;
        Rival.Leave();
        AwaitHere(() => Rival.Result() == "Defeat");
        // Ten times the requests allowed per second would take about ten seconds to work off, so
        // an answer within four cannot have waited for the room.
        Assert.InRange(App.Time.Now - start, 0, 4);
    }

    /// <summary>The player is home by then, or the season is over.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Points_that_come_too_late_are_not_shown(bool isHome)
    {
        Rival.WinPoints();
        FindEachOther();
        // Either the report fails until the player is home, or one frame of thirty days carries
        // this game's clock past the season.
        if (isHome) Failing.Add("updatePlayerVersusStatistic");
        else App.RunFrame(30 * 24 * 3600);
        TakeSent();
        rival.Do(Rival.Leave);
        Await(() => Rival.Result() == "Victory");
        if (isHome)
        {
            Await(Rival.IsHome);
            Failing.Clear();
            TakeSent();
        }
        // Every check takes the calls sent since the last one, so a report is noticed once,
        // whenever it comes.
        Await(() => TakeSent().Any(call => call.StartsWith("updatePlayerVersusStatistic")));
        Run(1);
        Assert.False(ShowsPoints());
    }

    /// <summary>Only the host closes the room, and this one drops out before it has seen that somebody came. Then it searches anew.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Nobody_comes_into_a_duel_that_is_over(bool isClosedInTime)
    {
        rival.Do(Rival.Search);
        AwaitThere(Rival.IsSearching);
        Rival.Search();
        AwaitHere(Rival.Fights);
        rival.Do(Rival.DropOut);
        // In the first case this game notices the departure before the rival searches anew. In the
        // second it stands still meanwhile, so its room is still open and the rival lands in it
        // again.
        if (isClosedInTime) AwaitHere(() => Rival.Result() == "Victory");
        AwaitThere(Rival.IsHome);
        rival.Do(Rival.Search);
        if (isClosedInTime) AwaitThere(Rival.IsSearching);
        else AwaitThere(Rival.Fights);
        // Even with somebody in the room again, the duel that is over has to end here, and its
        // arena with it.
        AwaitHere(Rival.IsHome);
        AwaitHere(() => ViewManager.IsAtRest);
        Assert.Null(PvPManager.Instance.arenaInstance);
    }

    /// <summary>Others find this player while it lies dead, or buys something, and it fights all the same.</summary>
    [Theory]
    [InlineData("dead")]
    [InlineData("going home")]
    [InlineData("buying")]
    public void Whatever_the_player_is_in_the_middle_of_ends_with_the_search(string what)
    {
        Rival.Search();
        Await(Rival.IsSearching);
        if (what == "buying") ProcessingOverlay.Instance.Show();
        else HeroManager.localHero!.Die();
        Run(1);
        if (what == "going home")
        {
            // The rival stands still and has not begun to search, so the way home is started
            // before anybody can be met.
            AwaitHere(() => ViewManager.instance.CurrentView?.name == viewName.deathOptionsView && ViewManager.IsAtRest);
            Rival.GoToCheckpoint();
        }
        rival.Do(Rival.Search);
        // The rival joins while this game is frozen, so the news reaches it in the middle of
        // whatever it was doing.
        AwaitThere(Rival.Fights);
        Await(() => Rival.Fights() && rival.Ask(Rival.Fights) && ViewManager.IsAtRest);
        // What was bought is shown now.
        ViewManager.instance.ChangeView(viewName.prizeView, addCurrentToStack: false);
        Run(1);
        // Closing the prize has to lead back to the duel's view and not to what was open before
        // the fight.
        ViewManager.instance.GoToPreviousView();
        Await(() => ViewManager.instance.CurrentView!.name == viewName.PvPView);
    }

    /// <summary>The price is paid while somebody searches, who is not to win by that. Whoever cannot pay goes on searching.</summary>
    [Theory]
    [InlineData(true, true)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(false, false)]
    public void What_was_begun_comes_before_a_duel(bool isArena, bool canPay)
    {
        // Taking the whole balance leaves nothing to pay the entry with.
        if (!canPay) Currency.SubtractCurrencyServer(PlayFabVirtualCurrency.EN, Currency.Energy, "", null);
        Rival.Search();
        Await(Rival.IsSearching);
        if (isArena) ArenaManager.Instance.EnterSolo(ArenaManager.Instance.data[0].arenaId);
        else RiftManager.Instance.OpenRift(10, null);
        rival.Do(Rival.Search);
        // On a busy machine it may still meet this one, and searches no more.
        AwaitThere(IsInRoomForTwo);
        if (!canPay)
        {
            // The entry is refused, so the search goes on and ends in a duel as if nothing else
            // had been tried.
            Await(() => Rival.Fights() && rival.Ask(Rival.Fights));
            return;
        }
        Await(() => LoadingScreen.Instance.IsReady);
        // The rival is in a room for two by now, and still no duel may have started here while the
        // run was loading.
        Assert.False(PvPManager.Instance.PvPInProgress);
        LoadingScreen.Instance.OnFinishedLoading();
        Await(() => Game.CurrentGameMode == (isArena ? GameMode.Arena : GameMode.Operation) && !TransitionScreen.IsCovering);
        Assert.Null(PvPManager.Instance.arenaInstance);
    }

    /// <summary>Whoever has won by then is not told that all is lost.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_lost_connection_ends_the_duel_in_the_hub_that_both_came_from(bool isOver)
    {
        // The name is kept because both have to return to this very hub, not just to any.
        var hub = PhotonManager.Client.Room!.Name;
        Begin();
        if (isOver)
        {
            rival.Do(Rival.Leave);
            Await(() => Rival.Result() == "Victory");
        }
        RestartServer();
        Await(() => Rival.IsHome() && rival.Ask(Rival.IsHome));
        Run(1);
        Assert.Equal((hub, 2, null), (PhotonManager.Client.Room!.Name, PhotonManager.Client.Room.Players.Count, PvPManager.Instance.arenaInstance));
        Assert.InRange(Vector3.Distance(HeroManager.localHero!.Place.Position, HeroManager.HOME_TELEPORT_LOCATION), 0, 20);
        // The message about a lost duel is due when the connection broke the fight, and not when
        // it was already won.
        Assert.Equal(!isOver, AlertModule.Instance.textMessage.Text == CVLocalization.GetTranslation("DuelLostWithConnection"));
    }

    /// <summary>Shots are fired by both games, and what an ability does is told: either counts once, on the device of whom it hits.</summary>
    [Fact]
    public void Gear_and_level_decide_nothing_and_only_the_owner_settles_a_hit()
    {
        Begin();
        var opponent = PvPManager.GetOtherPlayerManager()!.heroUnit;
        // News of its revival may come late, and protect it here for longer than at home.
        Await(() => !opponent.isInvunerable);
        var shot = HeroManager.localHero!.RollShot(1, DamageTarget.ENEMY);
        shot.value = 1e9f;
        opponent.TakeDamage(shot);
        Run(1);
        // A rolled shot is settled by the copy of it that the other game fires, so this one takes
        // nothing, however large its value.
        Assert.Equal(100, opponent.CurrentHealthPercentage, 1);
        // A dodge would swallow the single hit that follows, and the wait below would never end.
        rival.Do(Rival.NeverDodge);
        opponent.TakeDamage(new Damage(1e9f, DamageTarget.ENEMY));
        // No frame has run yet: the hit has been told to the owner, and health here changes when
        // the owner's answer arrives.
        Assert.Equal(100, opponent.CurrentHealthPercentage, 1);
        Await(() => opponent.CurrentHealthPercentage < 99);
        // Even a billion points take at most 30 percent, so the strength of gear cannot decide a
        // duel.
        Assert.InRange(opponent.CurrentHealthPercentage, 70, 99);
        Assert.Equal(100, HeroManager.localHero.CurrentHealthPercentage, 1);
    }

    [Fact]
    public void An_invitation_keeps_nobody_waiting()
    {
        Rival.Invite();
        Await(() => rival.Ask(Rival.IsAsked));
        rival.Do(Rival.Decline);
        Await(() => !Rival.Waits());

        // The time of the first one ends while the second is open.
        Run(5);
        Rival.Invite();
        Await(() => rival.Ask(Rival.IsAsked));
        // Nine seconds after the first invitation its time must not close the second, which is
        // four seconds old. Six more end that one on both sides.
        Run(4);
        Assert.True(Rival.Waits());
        Run(6);
        Assert.Equal((false, false, false), (Rival.Waits(), rival.Ask(Rival.Waits), rival.Ask(Rival.IsAsked)));

        // Two invitations that cross count as an acceptance, so nobody has to answer.
        Rival.Invite();
        rival.Do(Rival.Invite);
        Await(() => Rival.Fights() && rival.Ask(Rival.Fights));
    }

    /// <summary>Nobody opens a room for it, and others may ask.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_answer_that_came_too_late_binds_nobody(bool isAskedAgain)
    {
        // The rival has asked nothing, so this acceptance stands for one that arrives after the
        // question ran out.
        PvPManager.SendPVPAcceptEvent(rival.Ask(Rival.Id));
        Run(1);
        if (isAskedAgain)
        {
            rival.Do(Rival.Invite);
            Await(Rival.IsAsked);
            Rival.Decline();
        }
        else
        {
            // Nobody answers this one.
            Rival.Invite();
            // Nine seconds are enough for the unanswered invitation to run out.
            Run(9);
        }
        FriendsManager.friendList.Add(new("third", "", ["confirmed"]));
        // The third friend exists in this game's list alone; its messages are handed in directly
        // as if they had come through the chat.
        PvPManager.ReceivePVPInvite("third");
        Await(Rival.IsAsked);
    }

    /// <summary>Neither who was asked in vain, nor this player, whom anybody can ask again.</summary>
    [Fact]
    public void Whoever_asks_a_friend_and_then_accepts_another_keeps_nobody_waiting()
    {
        FriendsManager.friendList.Add(new("third", "", ["confirmed"]));
        PvPManager.ReceivePVPInvite("third");
        PvPManager.SendPVPInviteEvent(rival.Ask(Rival.Id));
        Await(() => rival.Ask(Rival.IsAsked));
        PvPManager.SendPVPAcceptEvent("third");
        // The rival accepts an invitation that this player has dropped by accepting another, so it
        // must be released and not left waiting for a room.
        rival.Do(Rival.Accept);
        Run(2);
        Assert.False(rival.Ask(Rival.Waits));
        // After the third friend's refusal nothing binds this player, and the rival's question has
        // to get through.
        PvPManager.ReceivePVPDeclined("third");
        rival.Do(Rival.Invite);
        Await(Rival.IsAsked);
    }

    /// <summary>The card of a friend has a button of its own for that.</summary>
    [Fact]
    public void A_question_that_was_answered_elsewhere_is_gone()
    {
        rival.Do(Rival.Invite);
        Await(Rival.IsAsked);
        // The answer goes around the open question, which therefore has to be closed by the answer
        // itself.
        PvPManager.SendPVPAcceptEvent(rival.Ask(Rival.Id));
        Run(0.5f);
        Assert.False(Rival.IsAsked());
        Await(() => Rival.Fights() && rival.Ask(Rival.Fights));
    }

    [Fact]
    public void Nobody_is_called_out_of_a_run()
    {
        Game.SetCurrentGameMode(GameMode.Operation);
        rival.Do(Rival.Invite);
        // The rival is released without this player ever seeing a question, since a run is under
        // way here.
        Await(() => !rival.Ask(Rival.Waits));
        Assert.False(Rival.IsAsked());
        Game.SetCurrentGameMode(GameMode.FreeRoam);
    }
}

/*
 * Gives each screen a fixed number and a name, and both matter: the number is what is stored,
 * while WaitingPanel hands the name to Parts.Words.
 */
namespace Corvane;

/// <summary>Every screen by its name. The numbers are stored.</summary>
public enum viewName
{
    /// <summary>
    /// Each value is written out, so the order of the members is free, but a changed number would
    /// make a stored one mean another screen. Some are skipped, such as 1 to 4; the highest is 69,
    /// so 70 is free. A viewName left unset is 0, and reads as mainView.
    /// </summary>
    mainView = 0, inventoryView = 5, questView = 6, newsView = 8, shopView = 9, timelineView = 10, stashView = 11, abilityView = 14, prizeView = 15,
    lootBotView = 17, settingsView = 18, itemDetailView = 19, riftView = 20, dropPercentageView = 21, fullMenuView = 22, riftEntryView = 23,
    photonReconnectView = 24, paragonView = 25, buffSelectView = 26, riftLeaderboardView = 27, confirmationView = 28, purchaseHelperView = 29,
    ProcessingView = 30, riftMapView = 31, deathOptionsView = 32, seasonInfoView = 33, riftCompletedView = 34, rateUsView = 35, bossEntryView = 36,
    levelUpView = 37, riftShopView = 38, townView = 39, itemUpgradeView = 40, loadingView = 41, newSeasonView = 42, socialView = 43,
    leaderboardPrizesView = 44, craftingView = 45, petView = 46, craftingEffectView = 47, upgradeLegendaryEffectView = 48,
    dailyLoginRewardsView = 49, riftDetailScreen = 50, emoteView = 51, vehicleView = 52, moonstoneHelperView = 53, informationHelperView = 54,
    TutorialView = 55, PvPMenuView = 56, PvPView = 57, PvPIntro = 58, PvPEndPanel = 59, MatchingView = 60, AbilitySelectPanel = 61,
    OperationShop = 62, ArtifactView = 63, ArtifactSelectionPanel = 64, arenaView = 65, arenaEntryView = 66, landingMenu = 67,
    arenaCompletedView = 68, deleteAccountView = 69,
}

using Corvane.Engine.Desktop;
using Corvane.Models;

namespace Corvane.Pictures;

/// <summary>The way into an operation and its results, and the menus of the hub, for somebody who has won three operations.</summary>
sealed class OperationScreens : Sheet
{
    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        foreach (var screen in Player.Screens)
        {
            Player.Begin(screen);
            if (!SettingsManager.IsInitialized) App.Scenes.Add(new SceneObject("Settings", new SettingsManager()));
            OperationManager.Instance.serverData.OperationDatas = [new(1, completed: true, rewardCollected: true), new(10, completed: true, rewardCollected: true), new(20, completed: true, rewardCollected: true)];
            (CurrencyManager.Instance.Coins, CurrencyManager.Instance.Gems, CurrencyManager.Instance.Energy) = (12480, 320, 43);
            yield return Player.Look();
            Player.Open(viewName.riftEntryView);
            App.RunFor(0.5f);
            yield return Player.Look();
            App.Scenes.FindAll<RiftEntryDisplay>()[0].modDict[30].OnEnterPressed();
            App.RunFor(1);
            yield return Player.Look();

            Player.Open(viewName.riftCompletedView);
            RiftManager.Instance.CurrentOperationData = App.Definitions.Find<FloorData>("ember_works");
            var statistics = new OperationStatistics { EnemiesKilled = 184, TimeTaken = new TimeSpan(0, 11, 42), Level = 30, Completed = true };
            foreach (var (i, item) in DataStore.EquippableLookup.itemDataList.Index().Where(item => item.Index % 41 == 3).Take(7)) statistics.CollectedItems[item] = 1 + i % 2;
            statistics.CollectedItems[App.Definitions.Find<VirtualCurrencyData>("CO")!] = 860;
            statistics.CollectedItems[DataStore.LootBotLookup.itemDataList[2]] = 1;
            RiftCompletedView.Instance.Show(statistics, null);
            App.RunFor(1);
            yield return Player.Look();

            Player.Open(viewName.fullMenuView);
            yield return Player.Look();
            Player.Open(viewName.settingsView);
            yield return Player.Look();
        }
    }
}

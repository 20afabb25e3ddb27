/*
 * Picks the picture for a quest's stamp from the quest's type and, for some types, from its
 * target. Icons come from the game's definitions, while the rest are pictures of models held in
 * static fields and shared by all quests.
 */
using Corvane.UI;

namespace Corvane;

/// <summary>What is on the stamp of a quest.</summary>
static class QuestPicture
{
    static readonly Image rooms = ModelImage.Of(Landmarks.Portal, yaw: 200), arena = ModelImage.Of(Landmarks.ArenaGate, yaw: 200),
        crate = ModelImage.Of(PropTemplates.Crate, yaw: 150);
    static readonly Image pylon = ModelImage.Of(QuestThings.Pylon), dish = ModelImage.Of(QuestThings.ListeningPost, yaw: 150),
        letter = ModelImage.Of(QuestThings.LetterLook, new View { FieldOfView = 20 }.Towards(default, 9, 170, 6));
    static readonly Image fire = ModelImage.Of(PropTemplates.FirePlant), ice = ModelImage.Of(PropTemplates.FreezePlant),
        shock = ModelImage.Of(PropTemplates.Barrel);

    /// <summary>
    /// The first matching arm wins, so the burned and frozen cases have to stand before the general
    /// status case. A kill quest whose enemy has no icon, or a collecting quest without an item,
    /// does not match its own arm and ends at the letter unless a later arm fits.
    /// </summary>
    public static Image Of(QuestBase quest) => quest switch
    {
        TimedQuestKill { enemy.icon: { } species } => species,
        TimedQuestKillPacks => App.Definitions.Find<EnemyData>("wolf")!.icon!,
        TimedQuestCollect { questItem: { } item } => item.icon,
        TimedQuestDefendArea => dish,
        TimedQuestDestroyStructures => pylon,
        TimedQuestStatus { status: UnitStatus.BURNED } => fire,
        TimedQuestStatus { status: UnitStatus.FROZEN } => ice,
        TimedQuestStatus => shock,
        TimedQuestDestroyDestructableItems => crate,
        TimedQuestOpenLootbots => App.Definitions.Find<LootBotData>("epic_lootbot")!.icon!,
        TimedQuestFuseItems => App.Definitions.Find<WeaponItemData>("shotgun_barn_knocker")!.icon!,
        TimedQuestCompleteRiftRooms => rooms,
        TimedQuestCompleteSpecialRooms => arena,
        TimedQuestBuyOperationBuffs => Icons.Shop,
        _ => letter,
    };
}

/// <summary>Enemies of one species to be beaten.</summary>
public sealed class TimedQuestKill : TimedQuest
{
    public EnemyData? enemy;

    protected override string? CustomDataId => enemy?.id.ToString();

    public override string GetDescription() => Describe("KillEnemyQuest", "NAME", CVLocalization.GetTranslation(enemy?.displayName ?? ""));

    protected override bool SetConditionalData(string? customDataId)
    {
        // Only a null id with a spawn table leads to a new choice. A given id is parsed as a name
        // of Enemies; a null id without a table fails that parse and leaves enemy as it was.
        if (customDataId is null && data is KillQuestData { spawnData: { } table })
        {
            var possible = UnitManager.Instance.GetPossibleEnemies(table);
            // With no possible enemies there is nothing to pick from, so enemy becomes null and
            // the method returns false.
            enemy = possible.Count == 0 ? null : App.Chance.Pick(possible).Value;
        }
        else if (Enum.TryParse<Enemies>(customDataId, out var id)) enemy = UnitManager.Instance.enemyUnits.GetValueOrDefault(id);
        return enemy is not null;
    }

    protected override void SubscribeToEvents() => Corvane.Unit.SE_UnitDied += OnUnitDied;
    protected override void UnsubscribeFromEvents() => Corvane.Unit.SE_UnitDied -= OnUnitDied;

    void OnUnitDied(Corvane.Unit unit)
    {
        // Species are compared by id, so the dead unit may carry another EnemyData object with the
        // same id.
        if (enemy is not null && unit is EnemyUnit { data: { } dead } && dead.id == enemy.id) EvaluateQuestCondition();
    }
}

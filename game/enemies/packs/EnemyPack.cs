namespace Corvane.Units;

/// <summary>
/// Enemies that came together, share an ability, and are paid for together. Members are used again after their death and belong to it for one life only.
/// </summary>
public sealed class EnemyPack
{
    readonly List<Held<EnemyUnit>> joined = [];
    PackAbility? ability;

    /// <summary>The leader comes first, when there is one.</summary>
    public List<EnemyUnit> PackParticipants { get; private set; } = [];

    /// <summary>Raised with the member that died last.</summary>
    public Action<EnemyPack, Unit>? PackWiped;

    public bool Wiped { get; private set; }
    public int packParticipantsKilled { get; private set; }

    public void Initialize(IEnumerable<EnemyUnit> members, EnemyPackAbility overrideAbility)
    {
        PackParticipants = [.. members];
        foreach (var member in PackParticipants) joined.Add(new(member));
        ability = UnitManager.Instance.CreatePackAbility(this, overrideAbility);
        foreach (var member in PackParticipants)
        {
            member.packAbility = ability;
            member.E_UnitDied += CheckForPackWiped;
        }
    }

    public void CheckForPackWiped(Unit unit)
    {
        unit.E_UnitDied -= CheckForPackWiped;
        if (Wiped || ++packParticipantsKilled < PackParticipants.Count) return;
        Wiped = true;
        PackWiped.Raise(this, unit);
    }

    /// <summary>Whether the member is still in the life in which it joined, dying included.</summary>
    public bool Holds(EnemyUnit unit)
    {
        foreach (var member in joined)
            if (member.Value == unit) return unit.isActive;
        return false;
    }

    /// <summary>The first member that lives.</summary>
    public EnemyUnit? TryGetFirstUnit(out EnemyUnit? unit) => unit = PackParticipants.Find(member => Holds(member) && member.CurrentHp > 0);

    /// <summary>Of the first member that lives, or zero.</summary>
    public Vector3 GetFirstPosition() => TryGetFirstUnit(out var first)?.Place.Position ?? default;

    /// <summary>The pack ends without having been beaten: nobody is paid, and its ability ends with it.</summary>
    internal void Dissolve()
    {
        foreach (var member in PackParticipants) member.E_UnitDied -= CheckForPackWiped;
        ability.OrNone()?.End();
    }
}

/*
 * Gives combat tests a scene with layers, a routine runner, pools and a unit manager, which the
 * constructor sets up before a test places anything. Put adds objects to the current scene,
 * PutEnemy builds a unit with health on top of it, and Step advances physics.
 */
using Corvane.Engine.Tests;

namespace Corvane.Tests;

/// <summary>A bare field with the managers that a fight needs.</summary>
public abstract class CombatTest : HeadlessTest
{
    protected CombatTest()
    {
        WorldLayers.Define();
        Put("routines", default, new IEnumeratorObject());
        Put("pools", default, new PoolManager());
        Put("enemies", default, new UnitManager());
    }

    protected static SceneObject Put(string name, Vector3 position, params ReadOnlySpan<Component> parts)
    {
        var made = new SceneObject(name, parts).At(position);
        App.Scenes.Add(made);
        return made;
    }

    private protected static EnemyUnit PutEnemy(Vector3 position, float health = 1000, int divisions = 1)
    {
        var enemy = new EnemyUnit();
        Put("enemy", position, enemy, new SphereCollider { Radius = 1 }).Layer = WorldLayers.Enemy;
        enemy.InitializeHealth(health, divisions);
        return enemy;
    }

    /// <summary>One frame with exactly one physics step.</summary>
    protected static void Step(int count = 1)
    {
        // The frame lasts just as long as a physics step, so no time is left over or missing.
        for (; count > 0; count--) App.RunFrame(Clock.NormalStep);
    }
}

/*
 * Checks the spawners that fill a place with enemies: continuous, in waves, in the arena and in
 * the open world. A test puts a spawner into the scene, gives it positions and data, starts it,
 * and then kills or despawns what came while handlers count its events. Manager.maxUnits serves as
 * the brake where a spawner has to cope with a full world. Nearly all tests share twoCrabs, which
 * makes one group of exactly two, so expected numbers are multiples of two unless a limit cuts in.
 */
namespace Corvane.Tests;

public sealed class SpawnerTests : EnemyTest
{
    static readonly SpawnData twoCrabs = new() { possibleUnits = [Enemies.CRAB], groupsAmountMax = 1, enemiesAmountMin = 2, enemiesAmountMax = 2 };

    static T Put<T>(T spawner, Vector3 position = default) where T : Component
    {
        App.Scenes.Add(new SceneObject("spawner", spawner).At(position));
        return spawner;
    }

    static void KillAll()
    {
        // Works on a copy, since each kill takes an enemy out of activeUnits, and new waves may
        // add some meanwhile.
        foreach (var enemy in Manager.activeUnits.ToArray()) Kill(enemy);
    }

    [Fact]
    public void A_table_is_set_right_before_it_is_used()
    {
        // The numbers contradict each other: three groups, but two enemies at most. The amount has
        // to be raised until each group has one.
        var data = new SpawnData { possibleUnits = [Enemies.CRAB], groupsAmountMin = 3, groupsAmountMax = 3, enemiesAmountMin = 1, enemiesAmountMax = 2 };
        var spawned = data.SpawnEnemies([default], 0, SpawnCaller.worldSpawner, canSpawnPacks: true)!;
        Assert.Equal([1, 1, 1], spawned.Enemies.Select(group => group.Units.Count));
    }

    [Fact]
    public void Whoever_kills_enough_outside_of_the_place_has_won_when_it_comes_back()
    {
        var spawner = Put(new ContinuousSpawner { continuousSpawnData = twoCrabs, EnemiesLimit = 4 });
        spawner.SetSpawnPositions([spawner.Place]);
        var finished = 0;
        spawner.AllEnemiesKilled += () => finished++;
        spawner.StartSpawning();
        App.RunFor(4.1f);
        Assert.Equal(6, spawner.spawnedEnemies.Count);
        // Six crabs are out, more than the limit of 4, but they die while the spawner is stopped.
        // Nothing may be reported until it is started again.
        spawner.StopSpawning();
        KillAll();
        Assert.Equal(0, finished);
        spawner.StartSpawning();
        App.RunFor(5);
        // One more start after the end must neither report a second time nor bring new crabs.
        spawner.StartSpawning();
        Assert.Equal(1, finished);
        Assert.Empty(Manager.activeUnits);
    }

    [Fact]
    public void Nobody_dies_twice_when_a_place_is_cleared()
    {
        var spawner = Put(new ContinuousSpawner { continuousSpawnData = twoCrabs });
        spawner.SetSpawnPositions([spawner.Place]);
        spawner.StartSpawning();
        App.RunFor(0.1f);
        var deaths = 0;
        UnitManager.SE_UnitDied += Count;
        var (first, second) = (spawner.spawnedEnemies.Units[0], spawner.spawnedEnemies.Units[1]);
        // The first death kills the second crab while KillActiveUnits is still at work, so that it
        // comes upon one already dead.
        first.E_UnitDied += _ => Kill(second);
        spawner.KillActiveUnits();
        UnitManager.SE_UnitDied -= Count;
        // A crab killed by both ways would make it three.
        Assert.Equal(2, deaths);

        void Count(Unit unit) => deaths++;
    }

    [Fact]
    public void Three_waves_come_one_after_the_other_also_after_a_restart()
    {
        var spawner = Put(new TimedWaveSpawner { SpawnData = new WaveSpawnData { regularWave = twoCrabs, specialWave = twoCrabs, bossWave = twoCrabs } });
        spawner.SetSpawnPositions([spawner.Place]);
        var (waves, completed) = (new List<int>(), 0);
        spawner.WaveIncreased += waves.Add;
        spawner.OnWavesCompleted.Add(() => completed++);

        spawner.StartWaveSpawning(3);
        // A run broken off in its first wave, to see whether anything of it gets into the next
        // one.
        spawner.StopAndDespawn();
        spawner.Reset();
        // Drops the wave numbers of the broken run. The completed counter is kept, so the 1 at the
        // end also shows that breaking off is not completing.
        waves.Clear();
        spawner.StartWaveSpawning(3);
        for (var wave = 1; wave <= 3; wave++)
        {
            // No frame runs in this test: the first wave comes with the start, and each next one
            // with the last death of the wave before.
            Assert.Equal((wave, 2, 0), (waves.Count, Manager.activeUnits.Count, completed));
            KillAll();
        }
        Assert.Equal([1, 2, 3], waves);
        Assert.Equal((1, true), (completed, spawner.IsCompleted));
        Assert.Empty(Manager.activeUnits);
    }

    [Fact]
    public void A_wave_that_finds_no_room_comes_later()
    {
        Manager.maxUnits = 1;
        var other = Spawn(Enemies.CRAB, new(90, 0, 0));
        var spawner = Put(new TimedWaveSpawner { SpawnData = new WaveSpawnData { regularWave = twoCrabs, specialWave = twoCrabs, bossWave = twoCrabs } });
        spawner.SetSpawnPositions([spawner.Place]);
        spawner.StartWaveSpawning(1);
        App.RunFor(3);
        // The other crab takes up the only place, so the wave waits instead of counting as beaten
        // with nobody in it.
        Assert.Equal(0, spawner.spawnedWave.Count);
        Kill(other);
        App.RunFor(1.5f);
        // One free place lets just one of the two crabs in, and that still makes it wave 1.
        Assert.Equal((1, 1), (spawner.spawnedWave.Count, spawner.WaveNumber));
        KillAll();
        Assert.True(spawner.IsCompleted);
    }

    [Fact]
    public void The_arena_counts_deaths_and_grows_by_the_clock()
    {
        App.Scenes.Add(new SceneObject("arena", new ArenaManager()));
        var spawner = Put(new ArenaContinuousSpawner());
        spawner._spawnPositions = [spawner.Place];
        spawner._bossSpawnPosition = spawner.Place;
        var (killed, grown) = (0, 0);
        spawner.EnemyKilled += () => killed++;
        spawner.EnemyLevelIncreased += () => grown++;
        Hero.isInvunerable = true;
        spawner.Initialise(new ArenaSpawnData { regular = twoCrabs, miniboss = twoCrabs, boss = twoCrabs }, 3);
        App.RunFor(6.5f);
        // Two levels within 6.5 seconds and without a kill: growth depends on time alone.
        Assert.Equal((4, 0, 2), (Manager.activeUnits.Count, killed, grown));
        // One of the four is taken away without dying, so the kills that follow may only add up to
        // 3.
        Manager.DespawnEnemy(Manager.activeUnits[0]);
        KillAll();
        Assert.Equal(3, killed);
        // Lifted before the death, after which the arena has to clear itself.
        Hero.isInvunerable = false;
        Hero.Die();
        App.RunFor(5);
        Assert.Empty(Manager.activeUnits);
    }

    [Fact]
    public void A_place_of_the_open_world_waits_while_the_world_is_full_and_fills_again_after_two_minutes()
    {
        var point = Put(new WorldUnitSpawnPosition { data = twoCrabs }, new(100, 0, 0));
        Manager.maxUnits = 0;
        // The world is full, so nobody comes, and this try must not start the two minutes of
        // waiting.
        point.TrySpawn();
        Manager.maxUnits = 10;
        point.TrySpawn();
        // Directly after a success the place is empty-handed: still two crabs, not four.
        point.TrySpawn();
        Assert.Equal(2, Manager.activeUnits.Count);
        App.RunFor(119, 0.1f);
        point.TrySpawn();
        Assert.Equal(2, Manager.activeUnits.Count);
        // Together 120.2 seconds since the crabs came; at 119 the place still had to refuse.
        App.RunFor(1.2f, 0.1f);
        point.TrySpawn();
        Assert.Equal(4, Manager.activeUnits.Count);
    }
}

/*
 * Checks the abilities that a pet carries out for its player: that the pet leaves its place for a
 * cast, does its work and follows again. GrantWithPet grants the ability first, because the
 * ability's data names the pet to spawn, and returns both. Without a pet the same cast starts only
 * the cooldown. The sparks of PlasmaRain are also created straight from their prefab, so that
 * their flight and burst can be watched without a cast.
 */
namespace Corvane.Tests;

public sealed class PetAbilityTests : AbilityTest
{
    static readonly Vector3 aim = new(0, 0, 14);

    /// <summary>Grants the ability with the pet that carries it out.</summary>
    (T Ability, Pet Pet) GrantWithPet<T>(string id) where T : Ability
    {
        var ability = Grant<T>(id);
        // Only for abilities whose data names a pet; the short run afterwards gives the pet time
        // to be there before it is read.
        Player.PlayerPetManager.SpawnLocalPlayerPet(ability.data.PetData!);
        App.RunFor(0.1f);
        return (ability, Player.PlayerPetManager.SpawnedPet!);
    }

    [Fact]
    public void Without_a_pet_there_is_only_the_cooldown()
    {
        // Granted without a pet on purpose: the cast counts and the cooldown runs, but nobody is
        // there to throw the bombs.
        var barrage = Grant<BombBarrage>("PA3");
        Cast(barrage, aim);
        Assert.False(barrage.IsReady);
        App.RunFor(1);
        Assert.Empty(App.Scenes.FindAll<Bomb>());
    }

    [Fact]
    public void Bombs_come_one_after_the_other_and_then_the_pet_follows_again()
    {
        var (barrage, pet) = GrantWithPet<BombBarrage>("PA3");
        Cast(barrage, aim);
        Assert.False(pet.isFollowing);
        // One bomb is out after 0.35 seconds and three after 0.95. By 2.15 seconds the pet is free
        // again and has left its "Defend" animation.
        App.RunFor(0.35f);
        Assert.Single(App.Scenes.FindAll<Bomb>());
        App.RunFor(0.6f);
        Assert.Equal(3, App.Scenes.FindAll<Bomb>().Count());
        App.RunFor(1.2f);
        Assert.True(pet.isFollowing);
        Assert.False(pet.Anim!.Is("Defend"));
    }

    [Theory]
    [InlineData("PA1")]
    [InlineData("PA2")]
    [InlineData("PA5")]
    public void The_pet_follows_again_after_every_cast(string id)
    {
        var (ability, pet) = GrantWithPet<Ability>(id);
        Cast(ability, aim);
        App.RunFor(1);
        Assert.False(pet.isFollowing);
        App.RunFor(3.5f);
        Assert.True(pet.isFollowing);
        // The flag alone could be wrong, so the player is moved 40 units away and the pet has to
        // come within 12 of it.
        Player.Place.Position = new(40, 0, 0);
        App.RunFor(4);
        Assert.True(Vector3.Distance(pet.Place.Position, Player.Place.Position) < 12);
    }

    [Fact]
    public void Two_marked_enemies_get_one_shot_each_that_climbs_and_then_finds_it()
    {
        var (cannon, _) = GrantWithPet<ClusterCannon>("PA4");
        var definition = cannon.data;
        var quantity = definition.quantity;
        // The quantity belongs to the definition and not to this cannon, so the old value is put
        // back at the end; otherwise it could reach other tests.
        definition.quantity = 2;
        var enemies = Enumerable.Range(0, 4).Select(i => PutEnemy(aim + new Vector3(i * 3 - 4, 0, 0), 1_000_000)).ToArray();
        Cast(cannon, aim);
        // After 1.5 seconds both shots are in the air and nobody is hurt. After four seconds two
        // of the four enemies have been hit, one by each shot.
        App.RunFor(1.5f);
        Assert.Equal(2, App.Scenes.FindAll<Projectile>().Count());
        Assert.All(enemies, enemy => Assert.Equal(1_000_000, enemy.CurrentHp));
        App.RunFor(2.5f);
        Assert.Equal(2, enemies.Count(enemy => enemy.CurrentHp < 1_000_000));
        definition.quantity = quantity;
    }

    [Fact]
    public void A_spark_bursts_once_when_it_is_shot_and_the_gun_looks_for_the_others_first()
    {
        var (rain, _) = GrantWithPet<PlasmaRain>("PA5");
        var enemy = PutEnemy(new(0, 0, 40), 1_000_000);
        var hits = 0;
        // Only hits that take something are counted, so a hit of value 0 does not pass for a
        // burst.
        enemy.E_TakeDamage += hit => hits += hit.value > 0 ? 1 : 0;
        var spark = rain.bombPrefab.Create<ShootableBomb>(new(0, 2, 30), Quaternion.Identity);
        spark.Initialise(rain, new(0, 2, 39));
        App.RunFor(1.2f);
        // While a spark can be shot the gun is in its priority mode, and the mode must end with
        // the last spark.
        Assert.True(HeroShooting.priorityTargetting);
        Assert.Equal(0, hits);
        spark.TakeDamage(new Damage(5, DamageTarget.ENEMY));
        App.RunFor(3);
        Assert.Equal(1, hits);
        Assert.False(HeroShooting.priorityTargetting);
    }

    [Fact]
    public void A_bomb_that_bounces_and_can_be_shot_waits_for_the_shot()
    {
        var rain = Grant<PlasmaRain>("PA5");
        var spark = rain.bombPrefab.Create<ShootableBomb>(new(0, 2, 30), Quaternion.Identity);
        // The second point makes it bounce on from the first. Even after eight seconds it is still
        // there, and only the damage ends it, at once.
        spark.Initialise(rain, new(0, 2, 39), new(0, 2, 36));
        App.RunFor(8);
        Assert.False(spark.IsGone);
        spark.TakeDamage(new Damage(5, DamageTarget.ENEMY));
        Assert.True(spark.IsGone);
    }

    [Fact]
    public void The_pet_comes_with_its_artifact_and_goes_with_it()
    {
        var grant = App.Definitions.Find<AbilityAssignAttribute>("grant_volt")!;
        Player.PlayerPetManager.SpawnLocalPlayerPet(grant.ability!.PetData!);
        Assert.NotNull(Pet.OfLocalPlayer);
        // Called directly on the attribute, with the pet spawned by hand: clearing the attribute
        // has to send the pet away by itself.
        grant.ClearAttribute(Hero, 0);
        Step(2);
        Assert.Null(Pet.OfLocalPlayer);
        Assert.Empty(App.Scenes.FindAll<Pet>());
    }
}

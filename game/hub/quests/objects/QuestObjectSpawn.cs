/// <summary>Marks a thing that stands in the world for a quest, and goes with it.</summary>
public sealed class QuestObjectSpawn : Component
{
    const float ShrinkTime = 0.4f;

    public void Vanish()
    {
        Place.StopTweens();
        Place.ScaleTo(0, ShrinkTime).Then(Object.Destroy);
    }
}

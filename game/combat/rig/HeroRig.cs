using Corvane;

/// <summary>The figure of a hero, ready to be dressed and driven.</summary>
static class HeroRig
{
    public static SceneObject Build()
    {
        var (animation, gear) = (new CharacterAnimation(), new CharacterGear());
        var figure = new Figure(HeroSkeleton.Joints);
        var model = new SceneObject("Model", figure, new Animator(HeroMoves.Graph) { Aims = { new Aim("Chest") { Pointer = "Muzzle", Limit = 60 } } }, animation, gear);
        return new SceneObject("Rig", new Character { characterAnimation = animation, characterGear = gear }).With(model);
    }
}

/// <summary>Something that a hero says without words: a gesture, a picture above its head, or both.</summary>
public sealed class EmoteData : ServerObject
{
    public AnimationData? animation;
    public Image? graphicEmote;

    public AnimationData? Animation => animation;
    public Image? GraphicEmote => graphicEmote;

    /// <summary>A hero in the middle of the gesture.</summary>
    protected override Image? MakeIcon() => animation is null ? graphicEmote : new ModelImage(list =>
    {
        var hero = new SceneObject(Id, new Figure(HeroSkeleton.Joints)).Get<Figure>()!;
        foreach (var (slot, gear) in HeroRig.DefaultGear)
            if (slot != EquippableSlotType.Weapon) HeroRig.Show(hero, slot, gear);
        animation.clip.Show(hero, animation.length * 0.42f);
        hero.Draw(list);
    });
}

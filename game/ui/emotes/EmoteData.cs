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
        var hero = ShowcaseHero.Dressed();
        hero.Wear("Weapon", null);
        var picture = new SceneObject(Id, hero);
        animation.clip.Show(hero, animation.length * 0.42f);
        picture.Get<Figure>()!.Draw(list);
    });
}

/// <summary>Something that a hero says without words: a gesture, a picture above its head, or both.</summary>
public sealed class EmoteData : ServerObject
{
    public AnimationData? animation;
    public Image? graphicEmote;

    public AnimationData? Animation => animation;
    public Image? GraphicEmote => graphicEmote;
}

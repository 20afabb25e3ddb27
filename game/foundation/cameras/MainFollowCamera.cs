/// <summary>The framing of the camera that follows the hero: how far away it is, and how high in the picture the hero stands.</summary>
public sealed class MainFollowCamera : Singleton<MainFollowCamera>
{
    const float SecondsToDefaultHeight = 1.2f;

    /// <summary>A large opponent is seen from so much farther off.</summary>
    const float DuelDistance = 1.25f, DuelTime = 1.5f;

    public float startingCamDistance;
    public float startingScreenY = 0.5f;

    CameraRig rig = null!;
    Tween distance, height;
    float part = 1;

    public MainFollowCamera() => DontDestroyOnLoadEnabled = false;

    /// <summary>Goes to a part of the distance that the camera began with.</summary>
    public void SetCamDistance(float percentage, float time)
    {
        part = percentage;
        distance.Stop();
        distance = rig.Glide(startingCamDistance * percentage * (rig.Companion.Exists() ? DuelDistance : 1), time, r => r.Distance, (r, v) => r.Distance = v);
    }

    /// <summary>Has hero and opponent in the picture for as long as they fight; without an opponent it is over.</summary>
    public void ShowDuel(SceneObject? opponent)
    {
        rig.Companion = opponent;
        SetCamDistance(part, DuelTime);
    }

    /// <summary>0.5 has the hero in the middle, less has it higher up.</summary>
    public void SetScreenY(float val, float time)
    {
        height.Stop();
        height = rig.Glide(val, time, r => r.ScreenHeight, (r, v) => r.ScreenHeight = v);
    }

    public void SetDefaultScreenY() => SetScreenY(startingScreenY, SecondsToDefaultHeight);

    protected override void OnCreated()
    {
        base.OnCreated();
        rig = Get<CameraRig>()!;
        startingCamDistance = rig.Distance;
    }
}

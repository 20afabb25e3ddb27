using Raylib_cs;

namespace Corvane.Engine.Desktop;

/// <summary>The picture that the window library is drawing into, to go back to it after drawing elsewhere.</summary>
readonly struct PictureInUse
{
    readonly uint frame;

    PictureInUse(uint frame) => this.frame = frame;

    public static PictureInUse Leave()
    {
        Rlgl.DrawRenderBatchActive();
        return new PictureInUse(Rlgl.GetActiveFramebuffer());
    }

    public void Return()
    {
        Rlgl.EnableFramebuffer(frame);
        if (frame == 0) Rlgl.Viewport(0, 0, Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        else Rlgl.Viewport(0, 0, Rlgl.GetFramebufferWidth(), Rlgl.GetFramebufferHeight());
    }
}

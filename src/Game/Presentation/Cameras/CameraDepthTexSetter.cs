namespace Game.Presentation.Cameras;

/// <summary>Lets the main camera know how far away things are, for finer smoke and water.</summary>
public sealed class CameraDepthTexSetter : BaseBehaviour
{
    public void SetDepth() => Set(true);
    public void SetNone() => Set(false);

    protected override void OnEnable() => SetDepth();

    static void Set(bool knowsDepth)
    {
        if (Camera.Main is { } camera)
            camera.KnowsDepth = knowsDepth;
    }
}

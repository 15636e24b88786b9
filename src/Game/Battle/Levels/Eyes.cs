using Game.Combat;

namespace Game.Battle.Levels;

/// <summary>Two round eyes over a tank, for all that one cannot see otherwise: that somebody blinks, or looks out from under a cloth.</summary>
sealed class Eyes : VComponent
{
    /// <summary>Metres above the tank, and towards the camera: nothing hides them.</summary>
    const float Height = 0.6f, Nearer = 2.6f;

    SceneObject open = null!, closed = null!;

    public required BaseLifeObject Head { get => field.Alive()!; init; }

    /// <summary>Whether they can hardly be kept open.</summary>
    public bool IsBlinking { get; init; }

    public static SceneObject Over(BaseLifeObject head, bool isBlinking = false) =>
        Scene.Active.Add(new SceneObject("eyes") { Model.Of<EyesModel>().Stand(), new Eyes { Head = head, IsBlinking = isBlinking } });

    protected override void OnStart()
    {
        (open, closed) = (Object.Part("open"), Object.Part("closed"));
        OnLateUpdate();
    }

    protected override void OnLateUpdate()
    {
        if (Head is not { hp: > 0 } head)
        {
            Object.Destroy();
            return;
        }
        if (Camera.Main?.Object is { } view)
        {
            Object.Rotation = view.Rotation;
            Object.Position = head.Object.Position + Object.Up * Height + (view.Position - head.Object.Position).Normalised() * Nearer;
        }
        var beat = (float)Time.Now % 3;
        var isClosed = IsBlinking ? MathF.Sin(beat * 11) + MathF.Sin(beat * 17) > -0.4f : beat is < 0.12f or > 0.3f and < 0.4f;
        open.SetActive(!isClosed);
        closed.SetActive(isClosed);
    }
}

using Game.Combat;

namespace Game.Battle.Levels;

/// <summary>Two round eyes over a tank, for all that one cannot see otherwise: that somebody blinks, or looks out from under a cloth.</summary>
sealed class Eyes : VComponent
{
    /// <summary>Metres above the tank, and towards the camera: nothing hides them.</summary>
    const float Height = 0.6f, Nearer = 2.6f;

    /// <summary>Seconds.</summary>
    const float Stare = 0.8f;

    SceneObject open = null!, closed = null!;
    double born;

    public required BaseLifeObject Head { get => field.Alive()!; init; }

    /// <summary>Whether they can hardly be kept open, once he has stared for a moment.</summary>
    public bool IsBlinking { get; init; }

    /// <param name="size">How many times as large as usual they are: on a large head.</param>
    public static SceneObject Over(BaseLifeObject head, bool isBlinking = false, float size = 1) =>
        Scene.Active.Add(new SceneObject("eyes", scale: new(size)) { Model.Of<EyesModel>().Stand(), new Eyes { Head = head, IsBlinking = isBlinking } });

    protected override void OnStart()
    {
        (open, closed, born) = (Object.Part("open"), Object.Part("closed"), Time.Now);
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
            Object.Position = head.Object.Position + (Object.Up * Height + (view.Position - head.Object.Position).Normalised() * Nearer) * Object.LocalScale.X;
        }
        var beat = (float)Time.Now % 3;
        var isClosed = IsBlinking ? Time.Now > born + Stare && MathF.Sin(beat * 11) + MathF.Sin(beat * 17) > -0.4f : beat is < 0.12f or > 0.3f and < 0.4f;
        open.SetActive(!isClosed);
        closed.SetActive(isClosed);
    }
}

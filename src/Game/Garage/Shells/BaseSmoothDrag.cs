namespace Game.Garage.Shells;

/// <summary>
/// A row of things that the player pushes sideways. When he lets go, it swings to the nearest. Each stands one <see cref="distance"/> to the right of the one
/// before: the third is in the middle when the row itself stands two to the left.
/// </summary>
public abstract class BaseSmoothDrag : VComponent
{
    /// <summary>Seconds for the way to a thing, however long.</summary>
    const float totalTime = 0.5f;

    /// <summary>How far a last push carries: units of the row for each pixel, and at most such a share of the distance.</summary>
    const float Momentum = 1 / 6f, MostMomentum = 0.4f;

    float startAniPos, endAniPos, springTime = totalTime;

    /// <summary>Units of the row.</summary>
    public float distance { get; init; } = 5;

    /// <summary>How far forward the one in the middle comes, and how far from there the others begin to.</summary>
    public float d { get; init; } = -1;

    /// <inheritdoc cref="d"/>
    public float limitX { get; init; } = 4;

    /// <summary>Whether it is on its way to a thing that the player has chosen.</summary>
    public bool IsSwinging => springTime < totalTime;

    /// <summary>How many things there are now.</summary>
    protected abstract int ChildrenCount { get; }

    /// <summary>Where the row stands.</summary>
    float X
    {
        get => Object.LocalPosition.X;
        set => Object.LocalPosition = Object.LocalPosition with { X = value };
    }

    /// <summary>It stops where it is.</summary>
    public void Grab() => springTime = totalTime;

    /// <summary>Goes with a finger, at most one thing beyond the ends.</summary>
    /// <param name="way">Pixels.</param>
    public void Pull(Vector2 way) => X = Math.Clamp(X + Along(way) / PixelsPerUnit.Length(), -distance * ChildrenCount, distance);

    /// <summary>The finger is gone.</summary>
    /// <param name="way">Its last movement, in pixels.</param>
    public void Release(Vector2 way) => CheckSpring(Along(way));

    /// <summary>Swings to the thing that a last push leads to.</summary>
    /// <param name="speed">Pixels along the row in the last frame.</param>
    public void CheckSpring(float speed) => Choose(Nearest(X + Math.Clamp(speed * Momentum, -MostMomentum * distance, MostMomentum * distance)));

    /// <summary>Goes on to the next one (1), or back (-1).</summary>
    public void Step(int side) => Choose(Nearest(endAniPos) + side);

    /// <summary>Fetches what is seen at a point of the screen.</summary>
    public void Fetch(Vector2 point) => Choose(Nearest(X - Along(point - OnScreen(default)) / PixelsPerUnit.Length()));

    public void GoToIndex(int index) => (startAniPos, endAniPos, springTime) = (X, -index * distance, 0);

    /// <summary>Puts one in the middle at once.</summary>
    public void GoToIndexImmediately(int index)
    {
        X = endAniPos = -index * distance;
        Grab();
        OnSetCurrentLocateIndex(index);
    }

    /// <summary>Another one is in the middle, or on its way there.</summary>
    protected abstract void OnSetCurrentLocateIndex(int index);

    /// <param name="index">Of a thing.</param>
    /// <param name="offset">How far it is from the middle, in units of the row.</param>
    /// <param name="forward">Where it stands, in units towards the back.</param>
    protected abstract void Place(int index, float offset, float forward);

    protected override void OnUpdate()
    {
        if (IsSwinging)
        {
            springTime = Math.Min(springTime + Time.Delta, totalTime);
            X = float.Lerp(startAniPos, endAniPos, Ease.Spring(springTime / totalTime));
        }
        for (var i = 0; i < ChildrenCount; i++)
        {
            var offset = X + i * distance;
            Place(i, offset, Math.Max(0, limitX - Math.Abs(offset)) * d / limitX);
        }
    }

    void Choose(int index)
    {
        index = Math.Clamp(index, 0, Math.Max(0, ChildrenCount - 1));
        GoToIndex(index);
        OnSetCurrentLocateIndex(index);
    }

    int Nearest(float x) => (int)MathF.Floor(-x / distance - 0.5f) + 1;

    /// <summary>Pixels of a way on the screen that lead along the row.</summary>
    float Along(Vector2 way) => Vector2.Dot(way, PixelsPerUnit.Normalised());

    /// <summary>Where the camera sees the row's right, and how large.</summary>
    Vector2 PixelsPerUnit => OnScreen(Vector3.UnitX) - OnScreen(default);

    /// <summary>A place beside the middle, in pixels.</summary>
    Vector2 OnScreen(Vector3 place) => Camera.Main!.ToScreen(Object.Parent!.PointToWorld(place)) is var seen ? new(seen.X, seen.Y) : default;
}

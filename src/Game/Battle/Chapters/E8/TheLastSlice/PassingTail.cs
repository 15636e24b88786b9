namespace Game.Battle.Chapters.E8;

/// <summary>From time to time somebody walks by below the edge of the table. Nobody sees more than a tail.</summary>
sealed class PassingTail : VComponent
{
    /// <summary>Seconds from one time to the next, metres per second, and how many degrees it sways.</summary>
    const float Pause = 16, Pace = 4.5f, Sway = 14;

    float time = Pause * 0.6f;
    SceneObject tail = null!;

    /// <summary>From end to end, in metres.</summary>
    public required float Width { get; init; }

    protected override void OnStart()
    {
        tail = Object.Add(Model.Of<TailModel>().Stand());
        tail.SetActive(false);
    }

    protected override void OnUpdate()
    {
        time += Time.Delta;
        var place = Width / 2 - (time - Pause) * Pace;
        tail.SetActive(time > Pause);
        tail.LocalPosition = new(place, 0, 0);
        tail.LocalRotation = Space.Turn(0, 0, Sway * MathF.Sin((float)(Time.Now % MathF.Tau) * 2));
        if (place < -Width / 2)
            time = 0;
    }
}

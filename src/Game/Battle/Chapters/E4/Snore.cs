namespace Game.Battle.Chapters.E4;

/// <summary>Lets the letters of a <see cref="SnoreModel"/> rise one after the other, and grow and vanish.</summary>
sealed class Snore : VComponent
{
    /// <summary>Seconds for a letter, and metres that it rises.</summary>
    const float Breath = 3, Rise = 1.9f;

    /// <summary>Who sleeps there: he may be pushed about.</summary>
    public required SceneObject Sleeper { get; init; }

    protected override void OnLateUpdate()
    {
        if (!Screen.IsWatched || Sleeper.IsDestroyed)
            return;
        Object.Position = Sleeper.Position;
        Object.Rotation = Camera.Main?.Object.Rotation ?? Quaternion.Identity;
        for (var i = 0; i < SnoreModel.Letters; i++)
        {
            var age = ((float)Time.Now / Breath + (float)i / SnoreModel.Letters) % 1;
            var letter = Object.Part($"{i}");
            letter.LocalPosition = new(0.7f + 0.5f * age + 0.16f * MathF.Sin(age * 7), 0.9f + Rise * age, -1.5f);
            letter.LocalScale = new(MathF.Max(0.01f, MathF.Sin(MathF.PI * age) * (0.5f + age)));
        }
    }
}

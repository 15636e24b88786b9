namespace Game.Battle.Chapters.E6;

/// <summary>Lies on the ground of a <see cref="Basin"/>: one sees it there, but gets it only when the water is gone.</summary>
sealed class Sunken : VComponent
{
    /// <summary>Metres: how low it lies, and how much water is in the way.</summary>
    const float Low = 0.95f, Deep = 0.15f;

    Basin Basin => field ??= Scene.Find<Basin>()!;

    protected override void OnFixedUpdate()
    {
        var isThere = Basin.Height < Deep;
        Object.Get<Collider>().IsEnabled = isThere;
        Object.Position = Object.Position with { Y = isThere ? 0 : -Low };
    }
}

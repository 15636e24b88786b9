using Game.Battle.Levels;

namespace Game.Battle.Chapters.E4;

/// <summary>Hides the cube in the dark.</summary>
sealed class InTheDark : VComponent
{
    /// <summary>Seconds for which one goes on seeing it.</summary>
    const float Afterglow = 0.5f;

    double seenAt = double.MinValue;
    SceneObject look = null!;

    /// <summary>Whether it can be seen at this moment, where it is.</summary>
    public required Func<Vector3, bool> IsSeen { get; init; }

    protected override void OnStart() => look = Object.Get<CubeBonus>().meshObject;

    protected override void OnUpdate()
    {
        if (CubeBonus.gotCubeBonus)
            return;
        if (IsSeen(Object.Position))
            seenAt = Time.Now;
        look.SetActive(Time.Now - seenAt < Afterglow);
    }
}

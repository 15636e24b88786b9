using Game.Battle.Levels;

namespace Game.Battle.Chapters.E5;

/// <summary>Nobody sees the cube, and nobody gets it, before the hook of the tape has gone that lies on it.</summary>
sealed class BelowHook : VComponent
{
    protected override void OnStart() => Show(false);

    protected override void OnUpdate()
    {
        if (Scene.Find<SteelTape>() is not { IsGone: true })
            return;
        Show(true);
        Object.Remove(this);
    }

    void Show(bool isThere)
    {
        Object.Get<CubeBonus>().meshObject.SetActive(isThere);
        Object.Get<SphereCollider>().IsEnabled = isThere;
    }
}

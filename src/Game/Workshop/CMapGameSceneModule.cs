namespace Game.Workshop;

/// <summary>Builds maps to be played on.</summary>
public sealed class CMapGameSceneModule : BaseConstructModule
{
    [field: ThreadStatic] public static CMapGameSceneModule? Instance { get => field.Alive(); private set; }

    public void BuildScene(CMapContent content) => BuildMapToRoot(content.data);

    protected override void OnCreate() => Instance = this;
}

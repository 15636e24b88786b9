namespace Game.Battle.Chapters.E3;

/// <summary>A lying tin that asks in whoever stands before it.</summary>
[Resource("Props/LaughingTin")]
sealed class LaughingTin : LyingTin
{
    protected override SceneObject Look => Model.Of<LaughingTinModel>().Stand();
}

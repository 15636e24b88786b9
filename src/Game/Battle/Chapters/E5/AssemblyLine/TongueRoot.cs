namespace Game.Battle.Chapters.E5;

/// <summary>Where one sees that it is a tongue, no arrows run over it.</summary>
[Resource("Levels/TongueRoot")]
sealed class TongueRoot : Tongue
{
    protected override Model Straight => Model.Of<TongueRootModel>();
}

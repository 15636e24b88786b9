namespace Game.Battlefield.Belongings;

/// <summary>It has come to rest on its side.</summary>
[Resource("Belongings/SpinningTop")]
sealed class SpinningTop : Belonging<SpinningTopModel>
{
    protected override Vector3 Size => new(3.6f, 3, 3.6f);
}

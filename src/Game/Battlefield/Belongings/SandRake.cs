namespace Game.Battlefield.Belongings;

/// <summary>It lies on its back. Better not step on it.</summary>
[Resource("Belongings/Rake")]
sealed class SandRake : Belonging<SandRakeModel>
{
    protected override Vector3 Size => new(4, 1.2f, 7);
}

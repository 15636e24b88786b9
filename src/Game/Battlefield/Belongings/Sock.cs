namespace Game.Battlefield.Belongings;

/// <summary>A child's, with rings. The other one is never found.</summary>
[Resource("Belongings/Sock")]
sealed class Sock : Belonging<SockModel>
{
    protected override Vector3 Size => new(3.2f, 1.4f, 6.4f);
}

using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>It has come off the cart of the <see cref="StrandedDonkey"/>, with some of the carrots.</summary>
[Resource("Props/LostWheel")]
sealed class LostWheel : Belonging<LostWheelModel>
{
    protected override Vector3 Size => new(7.6f, 1.2f, 3.2f);
}

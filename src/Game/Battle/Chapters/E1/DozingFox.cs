using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>Whom the <see cref="HushingSnowman"/> does not want to be woken.</summary>
[Resource("Props/DozingFox")]
sealed class DozingFox : Belonging<DozingFoxModel>
{
    protected override Vector3 Size => new(7, 3, 5.4f);
    protected override bool IsAlive => true;
}

using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>She has seen the <see cref="DangledCarrot"/>, too.</summary>
[Resource("Props/HungryRabbit")]
sealed class HungryRabbit : Belonging<HungryRabbitModel>
{
    protected override Vector3 Size => new(4.2f, 3, 3.4f);
    protected override bool IsAlive => true;
}

using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>He should keep watch before the fort, but he has sat down, and winks at whoever comes.</summary>
[Resource("Props/TinKnight")]
sealed class TinKnight : Belonging<TinKnightModel>
{
    protected override Vector3 Size => new(4.8f, 4, 4.8f);
    protected override bool IsAlive => true;
}

using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>The <see cref="BathingGnome"/> has put them on his <see cref="BathTowel"/>, side by side.</summary>
[Resource("Props/GnomeBoots")]
sealed class GnomeBoots : Belonging<GnomeBootsModel>
{
    protected override Vector3 Size => new(4.4f, 3, 3.5f);
}

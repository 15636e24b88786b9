using Game.Showcase;

namespace Tests.Showcase;

public class PhotographerTests
{
    [GameTest]
    public void He_is_busy_until_a_picture_without_gaps_is_drawn()
    {
        Screen.Size = Screen.UsualSize; // somebody looks
        Place(new("photographer") { new Photographer().As(out var photographer) });
        Assert.That(photographer.IsBusy, Is.False);
        var picture = Photographer.Of((TankType)9999);
        Photographer.OfPlace("Tests/Yard"); // not his work here
        Screen.IsWhole = false;
        Frames(5);
        Assert.That((photographer.IsBusy, Photographer.Has(picture)), Is.EqualTo((true, false)));
        Screen.IsWhole = true;
        Frames(2);
        Assert.That((photographer.IsBusy, Photographer.Has(picture)), Is.EqualTo((false, true)));
    }
}

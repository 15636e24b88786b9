using Game.Battle.Hud;
using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Effects;
using Game.Presentation.Audio;
using Game.Presentation.Cameras;
using Game.Workshop.Online.Shop;

namespace Game.Workshop.Online.Savings;

/// <summary>Shows the golden pig hop. Its shadow waits where it will come down next, so that one can be there before it, or get away.</summary>
sealed class GoldenPigView : VComponent
{
    /// <summary>Seconds of which its pictures may be off before they jump.</summary>
    const float Late = 0.15f;

    /// <summary>How quickly it turns to where it wants to go, as a share in each second.</summary>
    const float Turning = 7;

    /// <summary>Metres: how wide its shadow is, and from how far away one feels it come down.</summary>
    const float Breadth = 5, Near = 14;

    /// <summary>Of its model, for the small one that runs behind the arrow.</summary>
    const float SignSize = 0.08f;

    Spring squeezed = new(240, 9);
    int landings, coins;
    float age = -1;

    public required GoldenPig Pig { get; init; }
    public required SceneObject Look { get; init; }

    /// <summary>Leads to it, and says so.</summary>
    public required TrailArrow Trail { get; init; }

    protected override void OnStart()
    {
        Pig.Skin.Struck += Squeak;
        if (!Config.activateFX)
        {
            IsEnabled = false;
            return;
        }
        var sign = Model.Of<GoldenPigModel>().Stand();
        (sign.LocalScale, sign.LocalPosition) = (new(SignSize), new(0, 0, -0.85f));
        Trail.Look.Add(sign);
    }

    protected override void OnDestroy() => Pig.Skin.Struck -= Squeak;

    protected override void OnLateUpdate()
    {
        var hops = Pig.Hops;
        if (hops.coins < coins)
            Lose(coins - hops.coins);
        coins = hops.coins;
        Look.SetActive(hops.IsHere);
        if (!hops.IsHere)
            return;
        if (age < 0)
            Announce(hops);
        age = Math.Abs(age - hops.Age) > Late ? hops.Age : age + Time.Delta;
        if (PigHops.LandingsAt(age) is var now && now != landings)
            Land(hops, now);
        squeezed.Follow(0, Time.Delta);
        Look.LocalPosition = hops.At(age);
        Look.LocalScale = new(1 - squeezed.Value / 2, 1 + squeezed.Value, 1 - squeezed.Value / 2);
        if (hops.PlaceOf(landings + 1) - hops.PlaceOf(landings) is var way && way != default)
            Look.LocalRotation = Quaternion.Slerp(Look.LocalRotation, Space.Look(way), Math.Min(1, Turning * Time.Delta));
    }

    void Announce(in PigHops hops)
    {
        Look.LocalRotation = Space.Turn(0, 180); // to those who look at it
        landings = PigHops.LandingsAt(hops.Age);
        GameTipsPool.ShowEvent(Localization.Get("golden_pig_comes"));
        BattlefieldSounds.Bells.PlayAt(Object.Position);
        if (landings > 0)
            return;
        LandingMark.Show(Object.Position, PigHops.First - hops.Age, Breadth);
        if (NetTankBody.Player != null) // others wait for another number
            GameInfoText.Instance?.SetPopUpTextLastTime("golden_pig_lands", PigHops.First - hops.Age);
    }

    void Land(in PigHops hops, int now)
    {
        landings = now;
        var place = Object.Position + hops.PlaceOf(now);
        squeezed.Push(-6);
        Dust.Ring(place, 1.5f);
        BattlefieldSounds.Squeak.PlayAt(place, pitch: 0.6f);
        LandingMark.Show(Object.Position + hops.PlaceOf(now + 1), PigHops.Sits + PigHops.Hop, Breadth);
        if (BaseCampObject.localCampObject is { } player && Vector3.Distance(player.Object.Position, place) < Near)
            CameraController.instance.Alive()?.ShakeCamera();
    }

    void Squeak()
    {
        squeezed.Push(-3);
        BattlefieldSounds.Squeak.PlayAt(Look.Position, pitch: 0.9f + 0.15f * Pig.Skin.Felt);
    }

    /// <summary>With the last coin it is gone.</summary>
    void Lose(int count)
    {
        if (count > 1)
        {
            GameTipsPool.ShowEvent(Localization.Get("golden_pig_bursts"));
            SavingsSounds.Smash.PlayAt(Look.Position);
        }
        squeezed.Push(-4);
        SavingsSounds.Crack.PlayAt(Look.Position, pitch: 1.2f);
        Template.Make("Effects/Savings/gold", at: Look.Position + new Vector3(0, 1.5f, 0));
    }
}

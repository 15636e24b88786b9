using Game.Battle.Hud;
using Game.Combat;
using Game.Presentation.Audio;
using Game.Presentation.Cameras;
using Game.Workshop.Online.Landmarks;
using Game.Workshop.Online.Shop;

namespace Game.Workshop.Online.Savings;

/// <summary>
/// Shows what becomes of the great piggy bank. When the mallet wakes up, its shadow grows around the pig, which trembles and looks up: until the blow there is time to get away.
/// </summary>
sealed class JackpotView : VComponent
{
    /// <summary>Seconds of which its pictures may be off before they jump.</summary>
    const float Late = 0.15f;

    /// <summary>Metres from which one feels the blow.</summary>
    const float Near = 22;

    PiggyBankPlace? pig;
    MalletPlace? mallet;
    MalletWay way;
    int hits, cracks;
    float age = -1;

    public required Jackpot Jackpot { get; init; }

    protected override void OnStart()
    {
        (pig, mallet) = (Scene.Find<PiggyBankPlace>(), Scene.Find<MalletPlace>());
        if (!Config.activateFX || pig == null || mallet == null)
        {
            IsEnabled = false;
            return;
        }
        way = new(mallet.Head, mallet.Look.Rotation, Object.Position);
        (hits, pig.Cracks) = (Jackpot.Fate.hits, cracks = Jackpot.Fate.Cracks); // who comes late has not heard them
        if (Jackpot.Fate.IsBroken)
            End();
    }

    protected override void OnLateUpdate()
    {
        if (pig.Alive() == null || mallet.Alive() == null)
            return;
        if (Jackpot.Fate.hits > hits)
            Count(Jackpot.Fate);
        if (Jackpot.Fate.Cracks > cracks)
            Crack(Jackpot.Fate.Cracks);
        if (!Jackpot.Fate.IsMalletAwake)
            return;
        var before = age;
        age = age < 0 || Math.Abs(age - Jackpot.Fate.Age) > Late ? Jackpot.Fate.Age : age + Time.Delta;
        if (before < 0)
            Warn();
        if (before < PigFate.Strike && age >= PigFate.Strike)
            Smash();
        if (age >= PigFate.Gone)
        {
            End();
            return;
        }
        var (head, turn) = way.At(age);
        mallet!.Hold(head, turn);
        pig!.Fear = Ease.Between(PigFate.Rise, PigFate.Raised, age);
    }

    /// <summary>The gold in it rings higher and higher until the next crack.</summary>
    void Count(in PigFate fate)
    {
        hits = fate.hits;
        var (hit, needed) = fate.Progress;
        pig!.Tally.Show(hit, needed);
        SavingsSounds.Clink.PlayAt(Object.Position, pitch: 0.8f + 0.6f * hit / needed);
        Template.Make("Effects/Savings/chip", at: Object.Position + new Vector3(0, PiggyBank.Height, 0));
    }

    void Crack(int now)
    {
        if (cracks == 0 && now < PigFate.MostCracks)
            GameTipsPool.ShowEvent(Localization.Get("piggy_bank_cracks"));
        pig!.Cracks = cracks = now;
        SavingsSounds.Crack.PlayAt(Object.Position, pitch: 1.2f - 0.1f * now);
        Template.Make("Effects/Savings/chips", at: Object.Position + new Vector3(0, PiggyBank.Height, 0));
    }

    void Warn()
    {
        LandingMark.Show(Object.Position, PigFate.Strike - age, 2 * Jackpot.Reach);
        BattlefieldSounds.Alarm.PlayAt(Object.Position, pitch: 0.7f);
        BattlefieldSounds.Creak.PlayAt(mallet!.Object.Position, pitch: 0.5f);
        GameTipsPool.ShowEvent(Localization.Get("piggy_bank_mallet"));
    }

    void Smash()
    {
        pig!.IsBroken = true;
        Template.Make("Effects/Savings/burst", at: Object.Position);
        SavingsSounds.Smash.PlayAt(Object.Position);
        if (BaseCampObject.localCampObject is { } player && Vector3.Distance(player.Object.Position, Object.Position) < Near)
            CameraController.instance.Alive()?.ShakeCamera();
    }

    /// <summary>Shards are left, and nothing else will happen here.</summary>
    void End()
    {
        pig!.IsBroken = true;
        mallet!.Look.SetActive(false);
        IsEnabled = false;
    }
}

namespace Game.Account.Adverts;

/// <summary>A source of adverts, for the stores that have one. In builds for all others there is no advert, and nobody is asked to see one.</summary>
public abstract class BaseADModule : BaseBehaviour
{
    /// <summary>Whether it serves the store that this build is for.</summary>
    protected abstract bool EnableAdsCtrl { get; }

    /// <summary>A player has logged in who gets adverts: prepare them.</summary>
    protected abstract void InitAD();

    public abstract bool IfAdReady(ADType adType);

    /// <returns>Whether one has begun. When it ends, tell <see cref="ADController.OnAdFnished"/>.</returns>
    public abstract bool ShowAD(ADType adType);

    protected override void OnCreate()
    {
        if (!EnableAdsCtrl)
        {
            IsEnabled = false;
            return;
        }
        ADController.AddAdModule(this);
        BaseAppController.onLogin += Prepare;
    }

    protected override void OnDestroy() => BaseAppController.onLogin -= Prepare;

    void Prepare()
    {
        if (!ADController.ADsRemoved)
            InitAD();
    }
}

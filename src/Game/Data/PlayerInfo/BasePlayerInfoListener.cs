namespace Game.Data.PlayerInfo;

/// <summary>Shows one property of the player who is logged in, and follows its changes.</summary>
public abstract class BasePlayerInfoListener : VComponent
{
    bool listenedState;
    string cachedPropertyName = "";

    /// <summary>The name that the game server has for it, such as "coin".</summary>
    public abstract string PropertyName { get; }

    /// <summary>Show the value. Null if there is none, as before the login.</summary>
    public abstract void OnPropertyChanged(JsonValue? value);

    /// <summary>Shows the value of now. Call it after <see cref="PropertyName"/> has changed.</summary>
    public virtual void Refresh()
    {
        if (cachedPropertyName != PropertyName)
        {
            RemoveListener();
            AddListener();
        }
        OnPropertyChanged(PlayerData.GetValueByKey(PropertyName));
    }

    /// <summary>Follows the property of now, if it follows none.</summary>
    public void AddListener()
    {
        if (listenedState)
            return;
        (listenedState, cachedPropertyName) = (true, PropertyName);
        PlayerData.AddListener(cachedPropertyName, OnPropertyChanged);
    }

    public void RemoveListener()
    {
        if (listenedState)
            PlayerData.RemoveListener(cachedPropertyName, OnPropertyChanged);
        listenedState = false;
    }

    protected override void OnStart()
    {
        Localization.onLanguageChanged += Translate;
        Refresh();
    }

    protected override void OnDestroy()
    {
        Localization.onLanguageChanged -= Translate;
        RemoveListener();
    }

    /// <summary>Most values are shown with a word.</summary>
    void Translate(string language) => Refresh();
}

namespace Engine.Desktop;

/// <summary>
/// Chooses the frames that are worth a picture: without a graphics card, each takes several processors. Whatever begins to move is shown at once.
/// </summary>
sealed class PictureChoice
{
    /// <summary>Seconds from one picture to the next while nobody sees the window (some things wait until they have been drawn), while all stands still,
    /// and while there is but wind, if that would take more than a share of a processor.</summary>
    const double Unseen = 3, Still = 1, Windy = 0.06, WindShare = 0.5;

    /// <summary>Seconds for which what has moved is believed to go on, so that battles are not looked through in each frame.</summary>
    const double Belief = 0.25;

    double drawnAt, length, work, lastGameTime, believedUntil;
    bool hadNews;

    /// <summary>Whether this frame is to be drawn.</summary>
    /// <param name="now">Real time in seconds, as all that follows.</param>
    /// <param name="gameTime">While it stands still, there is no wind either.</param>
    /// <param name="hasNews">Tells whether anything else has changed since it was last asked.</param>
    public bool Take(double now, double gameTime, bool isSeen, Func<bool> hasNews)
    {
        if (!isSeen)
            return now - drawnAt >= Unseen;
        if (now < believedUntil)
            return true;
        if (hasNews())
        {
            if (hadNews)
                believedUntil = now + Belief;
            hadNews = !hadNews;
            return true;
        }
        hadNews = false;
        return now - drawnAt >= (gameTime == lastGameTime ? Still : Math.Min(work / WindShare, Math.Max(Windy, 2 * length)));
    }

    /// <summary>Takes note of a picture.</summary>
    /// <param name="now">When it began.</param>
    /// <param name="length">How long it took.</param>
    /// <param name="work">How long all processors worked for it. Some systems tell that in leaps, so only the average counts.</param>
    public void Note(double now, double gameTime, double length, double work) =>
        (drawnAt, lastGameTime, this.length, this.work) = (now, gameTime, length, this.work + (work - this.work) * 0.1);
}

namespace Engine.Sounds;

/// <summary>A place in the mixer, for one sound after the other. The game's thread tunes it, the device's thread plays it; neither waits for the other.</summary>
/// <remarks>What is tuned is reached within a block, so that nothing clicks.</remarks>
sealed class Track
{
    volatile float wantedLeft, wantedRight, brightness, pitch;
    volatile bool isHeld, isEnding, isOver = true;
    Samples? samples;
    bool loops, isTaken;

    // Only the device's thread touches these while it plays.
    float left, right, heard;
    double at, speed;
    bool hasBegun;

    public SoundKind Kind { get; private set; }

    /// <summary>Whether it has been played to its end.</summary>
    public bool IsOver => isOver;

    /// <summary>Whether it may begin another sound: the last one is over, and its voice knows.</summary>
    public bool IsFree => isOver && !isTaken;

    public void Begin(Samples samples, bool loops, SoundKind kind)
    {
        (this.samples, this.loops, Kind, isTaken) = (samples, loops, kind, true);
        (wantedLeft, wantedRight, brightness, pitch, isHeld, isEnding) = (0, 0, 1, 1, false, false);
        (left, right, heard, at, speed, hasBegun) = (0, 0, 0, 0, 0, false);
        isOver = false; // from here on it belongs to the device's thread
    }

    /// <param name="side">From -1, left, to 1, right.</param>
    /// <param name="brightness">1 leaves it as it is; less is duller.</param>
    /// <param name="isHeld">Stops after it has fallen silent, to go on from there later.</param>
    public void Tune(float volume, float side, float brightness, float pitch, bool isHeld)
    {
        wantedLeft = Sane(volume * MathF.Sqrt(1 - side), 4);
        wantedRight = Sane(volume * MathF.Sqrt(1 + side), 4);
        this.brightness = Sane(brightness, 1);
        this.pitch = Sane(pitch, 16);
        this.isHeld = isHeld;
    }

    /// <summary>The voice for which it plays needs it no more.</summary>
    public void End() => (isEnding, isTaken) = (true, false);

    /// <summary>Adds its next moments to a block of left and right samples.</summary>
    /// <param name="gain">For all tracks of its kind.</param>
    public void Mix(Span<float> block, float gain)
    {
        var (samples, wantedSpeed) = (this.samples!, pitch);
        var isLastBlock = isEnding || (!loops && at + Math.Max(speed, wantedSpeed) * block.Length / 2 >= samples.Length);
        gain = isLastBlock || isHeld ? 0 : gain / short.MaxValue;
        var (toLeft, toRight) = (wantedLeft * gain, wantedRight * gain);
        if (!hasBegun)
        {
            hasBegun = true;
            speed = wantedSpeed;
            if (!loops) // the first instant of a shot is what makes it hit
                (left, right) = (toLeft, toRight);
        }
        if (isHeld && left == 0 && right == 0 && !isEnding)
            return;
        var moments = block.Length / 2;
        var glide = new Glide((toLeft - left) / moments, (toRight - right) / moments, (wantedSpeed - speed) / moments);
        if (samples.Channels == 1)
            MixMono(samples, block, glide);
        else
            MixStereo(samples, block, glide);
        (left, right, speed) = (toLeft, toRight, wantedSpeed);
        if (!isLastBlock)
            return;
        this.samples = null; // a song is large
        isOver = true;
    }

    /// <summary>A thing that has gone astray, and is nowhere, must not spoil what else is heard.</summary>
    static float Sane(float value, float most) => value > 0 ? Math.Min(value, most) : 0;

    void MixMono(Samples samples, Span<float> block, in Glide glide)
    {
        var data = samples.Data;
        var bright = brightness;
        for (var i = 0; i + 1 < block.Length; i += 2)
        {
            var index = (int)at;
            var next = index + 1 < data.Length ? index + 1 : 0;
            var sample = data[index] + (float)(at - index) * (data[next] - data[index]);
            heard += bright * (sample - heard);
            block[i] += heard * (left += glide.Left);
            block[i + 1] += heard * (right += glide.Right);
            at += speed += glide.Speed;
            if (at >= data.Length)
                at -= data.Length;
        }
    }

    void MixStereo(Samples samples, Span<float> block, in Glide glide)
    {
        var data = samples.Data;
        var length = samples.Length;
        for (var i = 0; i + 1 < block.Length; i += 2)
        {
            var index = (int)at;
            var (now, next, part) = (index * 2, index + 1 < length ? index * 2 + 2 : 0, (float)(at - index));
            block[i] += (data[now] + part * (data[next] - data[now])) * (left += glide.Left);
            block[i + 1] += (data[now + 1] + part * (data[next + 1] - data[now + 1])) * (right += glide.Right);
            at += speed += glide.Speed;
            if (at >= length)
                at -= length;
        }
    }

    /// <summary>How the volumes and the speed change from one moment to the next.</summary>
    readonly record struct Glide(float Left, float Right, double Speed);
}

namespace Engine.Sounds;

/// <summary>One sound in the mixer. The game's thread tunes it, the device's thread plays it; neither waits for the other.</summary>
/// <remarks>What is tuned is reached within a block, so that nothing clicks.</remarks>
sealed class Track(Samples samples, bool loops, bool isMusic)
{
    volatile float wantedLeft, wantedRight, brightness = 1, pitch = 1;
    volatile bool isHeld, isEnding, isOver;

    // Only the device's thread touches these.
    float left, right, heard;
    double at, speed;
    bool hasBegun;

    public bool IsMusic => isMusic;

    /// <summary>Whether it has been played to its end.</summary>
    public bool IsOver => isOver;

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

    public void End() => isEnding = true;

    /// <summary>Adds its next moments to a block of left and right samples.</summary>
    /// <param name="gain">For all tracks of its kind.</param>
    public void Mix(Span<float> block, float gain)
    {
        var wantedSpeed = pitch;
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
            MixMono(block, glide);
        else
            MixStereo(block, glide);
        (left, right, speed) = (toLeft, toRight, wantedSpeed);
        isOver = isLastBlock;
    }

    /// <summary>A thing that has gone astray, and is nowhere, must not spoil what else is heard.</summary>
    static float Sane(float value, float most) => value > 0 ? Math.Min(value, most) : 0;

    void MixMono(Span<float> block, in Glide glide)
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

    void MixStereo(Span<float> block, in Glide glide)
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

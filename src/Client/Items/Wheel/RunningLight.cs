namespace ZovGame;

/// <summary>When the light of the wheel steps on, and where it stops. Times are hundredths of a second.</summary>
public sealed class RunningLight
{
    public const int STEP_TOTAL = 16, Unknown = -1;

    const int ROUND = 1;
    const float TIME_STEP = 2, SPEED_INIT = 1.4f, Braking = 1.3f;

    /// <summary>The least waits of a slow run before the won block, the one before it, and the one before that.</summary>
    static readonly float[] LastSteps = [48, 28, 15];

    int step, round = ROUND;
    float timeStep = TIME_STEP, speed, timeUpdate;
    bool quickDraw;

    public bool IsDrawing { get; private set; }
    /// <summary>The block to stop on; until it is known the light runs on.</summary>
    public int RewardBlockIndex { get; set; } = Unknown;
    /// <summary>The block that the next step lights.</summary>
    public int curBoxIndex { get; private set; }

    bool MayStop => round < 1 && RewardBlockIndex != Unknown;

    float Pause
    {
        get
        {
            if (quickDraw || !MayStop) return timeStep;
            return Math.Max(timeStep, LastSteps.ElementAtOrDefault((RewardBlockIndex - curBoxIndex + STEP_TOTAL) % STEP_TOTAL));
        }
    }

    /// <param name="quick">For the further results of a draw: no lap is required, and the light does not slow down.</param>
    public void StartDrawing(bool quick)
    {
        IsDrawing = true;
        quickDraw = quick;
        RewardBlockIndex = Unknown;
        timeStep = TIME_STEP;
        round = quick ? 0 : ROUND;
        step = 0;
        speed = SPEED_INIT;
    }

    public void StopDrawing(bool isEnd)
    {
        IsDrawing = false;
        RewardBlockIndex = Unknown;
        timeUpdate = 0;
        if (isEnd) curBoxIndex = 0;
    }

    /// <summary>The block that lights up in this frame, if one does. When it is the won one, the run is over.</summary>
    public int? Advance(float seconds)
    {
        if (!IsDrawing) return null;
        timeUpdate += seconds * 100;
        if (timeUpdate <= Pause) return null;
        timeUpdate = 0;
        int lit = curBoxIndex;
        if (MayStop && lit == RewardBlockIndex) StopDrawing(isEnd: false);
        curBoxIndex = (lit + 1) % STEP_TOTAL;
        step++;
        if (step == STEP_TOTAL) EndLap();
        return lit;
    }

    void EndLap()
    {
        step = 0;
        if (quickDraw) return;
        round--;
        timeStep *= speed;
        speed *= Braking;
    }
}

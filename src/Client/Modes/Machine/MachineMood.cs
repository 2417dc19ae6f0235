namespace ZovGame;

/// <summary>
/// The machine's character: it watches the pointer, babbles, fidgets when it has a harvest to show, and sneezes when it runs hot.
/// </summary>
public sealed class MachineMood : Component
{
    const float Inhale = 0.75f, Blast = 0.6f, GazeReach = 0.5f, BoredAfter = 3, FidgetEvery = 2.6f;
    const int HotFrom = 3;

    static readonly Spread SneezeEvery = (14, 26), BabbleEvery = (45, 90);
    static readonly Vector3 Eyes = new(0, 0.41f, 0);

    public required MachineBody Body;
    public required Particles Dust;

    Vector2 pointer;
    float pointerStill = BoredAfter, untilSneeze = SneezeEvery.Least, untilBabble = BabbleEvery.Most, untilFidget = 1;
    /// <summary>Seconds since the blast of a sneeze; below 0 while it draws breath.</summary>
    float sneeze = Blast;
    bool greeted;

    /// <summary>Its small talk is not for fights, nor for pages that cover it.</summary>
    static bool Watched => BattlefieldModule.Instance.BattleState == BattleState.normal
        && ZovFrameManager.Instance?.FFrame?.FrameEnum == FrameEnum.HomeUI;

    public static MachineMood Around(MachineBody body)
    {
        var dust = MachineEffects.GoldDust();
        return new MachineMood { Body = body, Dust = dust }.On(body, dust);
    }

    /// <summary>To be called in each frame.</summary>
    public void Follow(MachineModule model)
    {
        int stage = model.ActiveIDNow;
        bool harvest = model.ShowOffline();
        float waited = (float)model.ClickTimeSpan() / ConfigInGame.MinOfflineCount;
        Body.Coins = float.Lerp(Body.Coins, harvest ? 1 : 0.45f + 0.45f * MathF.Sqrt(Math.Min(waited, 1)), 0.08f);
        Body.Hot = stage >= HotFrom;
        Body.Pace = float.Lerp(Body.Pace, Math.Min(model.Multiple(), 6), 0.05f);
        Body.Gaze = Vector2.Lerp(Body.Gaze, Interest(), 0.2f);

        if (harvest && Due(ref untilFidget, FidgetEvery)) Fidget();
        if (Body.Hot && Due(ref untilSneeze, SneezeEvery)) sneeze = -Inhale;
        if (Due(ref untilBabble, BabbleEvery)) Babble(stage > 0 ? "machine_happy" : "machine_hello");
        if (sneeze < Blast) Sneeze();
    }

    public void StageChanged(int from, int to)
    {
        if (to == MachineModule.MaxActiveID)
        {
            sneeze = -Clock.Frame / 2;
            untilSneeze = SneezeEvery.Least;
        }
        else if (to > from) Dust.Emit(6 * to);
        else if (to == 0) Babble("machine_cooled");
    }

    public void Cheer()
    {
        Body.Hop();
        Dust.Emit(30);
        AudioModule.Instance.Sound_Custom("collect_coin");
    }

    public static void Babble(string sound)
    {
        if (Watched) AudioModule.Instance.Sound_Custom(sound);
    }

    /// <summary>The pointer while it moves; after that now the band, now its coins, now the player.</summary>
    Vector2 Interest()
    {
        pointerStill = Stage.Pointer.Position == pointer ? pointerStill + Clock.Frame : 0;
        pointer = Stage.Pointer.Position;
        if (pointerStill >= BoredAfter || !Stage.Camera.Exists())
            return (int)(Clock.Game / 2.3 % 5) switch { 1 => new(-0.8f, -0.6f), 3 => new(0.7f, -0.7f), _ => default };
        var towards = (Stage.Camera.World(pointer) - Node.WorldPosition - Eyes).AsVector2() / GazeReach;
        return towards / Math.Max(towards.Length(), 1);
    }

    bool Due(ref float left, Spread every)
    {
        left -= Clock.Delta;
        if (left > 0) return false;
        left = every.Pick(Stage.Random);
        return true;
    }

    void Fidget()
    {
        Body.Hop();
        Dust.Emit(5);
        if (greeted || !Watched) return;
        greeted = true;
        Babble("machine_hello");
    }

    void Sneeze()
    {
        bool inhaled = sneeze < 0;
        sneeze = Math.Min(sneeze + Clock.Delta, Blast);
        Body.Drowsy = sneeze < 0;
        if (inhaled && sneeze >= 0)
        {
            Body.Hop();
            Dust.Emit(48);
            Babble("machine_sneeze");
        }
        // Two catches of breath, the second deeper, then it whips forward and rings out.
        float breath = 0.4f * Eases.OutCubic(sneeze.Between(-Inhale, -0.55f)) + 0.6f * Eases.OutCubic(sneeze.Between(-0.35f, -0.1f));
        float lean = sneeze < 0 ? breath : -MathF.Cos(sneeze / Blast * 11) * (1 - sneeze / Blast);
        Node.Angle = 6 * lean;
        Node.Scale = new(1 - 0.06f * lean, 1 + 0.1f * lean, 1);
    }
}

public enum Suffering { None, Burning, Frozen, Shocked }
